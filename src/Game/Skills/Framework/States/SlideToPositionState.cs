using System.Collections;
using System.Numerics;
using Skyline.Skills.Framework.Search;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Framework.States;

/// <summary>Moves the unit at constant speed to a position that may move.</summary>
public sealed class SlideToPositionState(IUnit unit) : BaseSkillState(unit), IPayloadState<ITargetPositionProvider, float>
{
    private ITargetPositionProvider _targetPositionProvider = null!;
    private float _duration;
    private Vector3 _startPosition;

    public void Enter(ITargetPositionProvider targetPositionProvider, float duration)
    {
        _targetPositionProvider = targetPositionProvider;
        _duration = duration;
    }

    public override void Exit() => Unit.Movement.DisableRootMotion = false;

    public override IEnumerator Play()
    {
        _startPosition = Unit.Body.Position;
        Unit.Movement.DisableRootMotion = true;

        // Else the clip of a move that was cut would carry the body off afterwards. The movement switches this on again.
        Unit.Animator.ApplyRootMotion = false;
        return CoroutineExtention.StartLerp(_duration, Slide);
    }

    private void Slide(float t)
    {
        var position = Vector3.Lerp(_startPosition, _targetPositionProvider.Position, t);
        if (Unit.Body.CharacterController is not { } controller
            || Vector3.Dot(position - Unit.Body.Position, Unit.Body.Forward) >= 0f)
        {
            Unit.Body.ForceMoveTo(position);
            return;
        }

        // Whoever backs off stops at a car or a bench behind him, instead of stepping up onto it.
        var stepHeight = controller.StepHeight;
        controller.StepHeight = 0f;
        try
        {
            Unit.Body.ForceMoveTo(position);
        }
        finally
        {
            controller.StepHeight = stepHeight;
        }
    }
}
