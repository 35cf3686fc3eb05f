/*
 * Leaves the direction to derived classes and implements the switch that gives control of the unit
 * or takes it away.
 */
using System.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Units;

namespace Skyline.Presentation.Input;

/// <summary>Enables or disables a unit's control by its input source.</summary>
public abstract class AbstractUnitInput : UnitComponent, IUnitInput
{
    public abstract Vector3 Direction { get; }

    public abstract IReadOnlyReactiveProperty<Vector3> ReactiveDirection { get; }

    public void EnableInput(bool enable)
    {
        Unit.Shadow.FollowBone = enable ? Unit.Body.Transform : Unit.Animator.SkinTransform;
        UnitUtils.SetControl(Unit, enable);
        // The interruption and the animator event happen whether control is given or taken.
        Unit.CombatManager.InterruptAll();
        Unit.Animator.AnimatorEvent("DisableCamera");
    }
}
