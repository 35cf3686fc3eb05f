using System.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.States;

namespace Skyline.Presentation.Input;

/// <summary>Enables or disables a unit's control by its input source.</summary>
public abstract class AbstractUnitInput : UnitComponent, IUnitInput
{
    public abstract Vector3 Direction { get; }

    public abstract IReadOnlyReactiveProperty<Vector3> ReactiveDirection { get; }

    public void EnableInput(bool enable)
    {
        Unit.Shadow.FollowBone = enable ? Unit.Body.Transform : Unit.Animator.SkinTransform;
        Unit.State.Control = enable ? UnitControl.Player : UnitControl.Talk;
        Unit.State.DisableMovementInput = !enable;
        Unit.State.DisableSkillInput = !enable;
        Unit.IsActive = enable;
        if (!Unit.State.Attributes.Has(UnitAttributesUtility.InAir))
        {
            Unit.Animator.MovementSpeed = 0f;
        }

        Unit.CombatManager.InterruptAll();
        Unit.Animator.AnimatorEvent("DisableCamera");
    }
}
