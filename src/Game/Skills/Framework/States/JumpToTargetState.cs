/*
 * Blends the unit from where Play starts to a place short of a target that is read again at each
 * step, and adds the height of the animation. Enter must come first, as it stores the target and
 * clears the summed animator movement. Both Play methods fix the start and let StartLerp drive
 * LerpPlayerPosition; one of them bends the progress with a curve.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Framework.Search;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Framework.States;

/// <summary>Moves to a position ahead while root motion adds the vertical movement.</summary>
public sealed class JumpToTargetState(IUnit unit) : BaseSkillState(unit), IPayloadState<ITargetPositionProvider, float, float>
{
    private ITargetPositionProvider _targetPositionProvider = null!;
    private float _duration;
    private float _targetPositionOffset;
    private Vector3 _startPosition;
    private Vector3 _animatorTotalDelta;

    /// <param name="targetPositionProvider">Where to.</param>
    /// <param name="duration">Seconds.</param>
    /// <param name="targetPositionOffset">How far before the place the unit stops.</param>
    public void Enter(ITargetPositionProvider targetPositionProvider, float duration, float targetPositionOffset)
    {
        _targetPositionProvider = targetPositionProvider;
        _duration = duration;
        _targetPositionOffset = targetPositionOffset;
        _animatorTotalDelta = Vector3.Zero;
    }

    public override IEnumerator Play()
    {
        // Taken when Play is called, not at the coroutine's first step, since this method isn't an
        // iterator.
        _startPosition = Unit.Body.Position;
        return CoroutineExtention.StartLerp(_duration, LerpPlayerPosition);
    }

    public IEnumerator Play(Curve horizontalAxisCurve)
    {
        _startPosition = Unit.Body.Position;
        return CoroutineExtention.StartLerp(_duration, t => LerpPlayerPosition(horizontalAxisCurve.Evaluate(t)));
    }

    private void LerpPlayerPosition(float t)
    {
        // The offset is measured against the unit's own facing: if it faces +Z and the target is
        // at Z = 10, an offset of 2 gives 8.
        var target = _targetPositionProvider.Position - Unit.Body.Forward * _targetPositionOffset;
        _animatorTotalDelta += Unit.Animator.DeltaPosition;
        // Each step starts again from the start position, so the height needs the sum of the
        // deltas, not just this frame's. The clamp turns a curve value of 1.2 into 1.
        Unit.Body.ForceMoveTo(Vector3.Lerp(_startPosition, target, Math.Clamp(t, 0f, 1f)) + Maths.Up * _animatorTotalDelta.Y);
    }
}
