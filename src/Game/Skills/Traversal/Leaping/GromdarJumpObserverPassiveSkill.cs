using System.Collections;
using Skyline.Engine.Core;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Traversal.Leaping;

/// <summary>Releases the leap's button for the player: at full charge, before an edge, and at once in the air.</summary>
public sealed class GromdarJumpObserverPassiveSkill(GromdarJumpObserverPassiveSkillModel model, IUnit unit, IInputManager inputManager)
    : AbstractPassiveSkill<GromdarJumpObserverPassiveSkillModel>(model, unit)
{
    private readonly InputActionState _jumpInput = inputManager.States.GetActionState(model.GromdarJump.SkillFamily);
    private readonly CoroutineContainer _autoRelease = new();

    private bool CanCharge => Unit.State.IsOnGround || UnitUtils.HasAttribute(Unit, UnitAttributesUtility.WallHanging);

    private bool IsRunningAtEdge => Model.EnableEdgeAutoJump
        && Unit.State.IsOnGround
        && Unit.Body.Velocity.Length() >= Model.MinimalVelocityToAutoJump
        && UnitUtils.HasAttribute(Unit, UnitAttributesUtility.ControlledByJoystick)
        && EdgeSense.IsAtEdge(Unit, Model.DistanceToEdge);

    protected override void EnableOnUnit() => _jumpInput.OnSetState += OnJumpState;

    protected override void DisableOnUnit()
    {
        _jumpInput.OnSetState -= OnJumpState;
        _autoRelease.Stop();
    }

    private void OnJumpState(string action, ButtonState state, float duration)
    {
        if (state == ButtonState.Release)
        {
            _autoRelease.Stop();
        }
        else if (state is ButtonState.Press or ButtonState.Hold && Unit.IsExist)
        {
            if (!CanCharge)
            {
                _jumpInput.Release();
            }
            else if (!_autoRelease.IsPlaying)
            {
                _autoRelease.Start(ReleaseWhenCharged());
            }
        }
    }

    private IEnumerator ReleaseWhenCharged()
    {
        for (var t = 0f; t < Model.GromdarJump.HighJumpHoldTime && Unit.IsExist && !IsRunningAtEdge; t += Runtime.Current.Clock.FrameTime)
        {
            yield return null;
        }

        while (Unit.IsExist && !CanCharge)
        {
            yield return null;
        }

        _jumpInput.Release();
    }
}
