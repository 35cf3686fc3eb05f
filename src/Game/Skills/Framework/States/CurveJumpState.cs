/*
 * Moves the unit through a leap that lasts as long as its jump animation. Enter only stores the
 * data; Play sets the trigger, takes the current position as the start and blends each frame
 * towards the target's present position, with one curve for X and Z and another for Y.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Framework.Search;
using Skyline.Units;

namespace Skyline.Skills.Framework.States;

/// <summary>Leaps along authored curves onto a target that may move.</summary>
public sealed class CurveJumpState(IUnit unit) : BaseSkillState(unit), IPayloadState<JumpData, ITargetPositionProvider>
{
    private JumpData _jumpData = null!;
    private ITargetPositionProvider _targetPositionProvider = null!;

    public void Enter(JumpData jumpData, ITargetPositionProvider targetPositionProvider)
    {
        _jumpData = jumpData;
        _targetPositionProvider = targetPositionProvider;
    }

    public override IEnumerator Play()
    {
        var duration = Unit.Animator.SetTrigger(_jumpData.JumpTrigger);
        var start = Unit.Body.Position;
        for (var elapsed = 0f; elapsed < duration;)
        {
            // Added before the curves are read, so the last step reaches the end or slightly
            // passes it: 0.99 + 0.02 of 1 second asks the curves for 1.01.
            elapsed += Runtime.Current.Clock.FrameTime;
            var ahead = _jumpData.JumpAceleration.Evaluate(elapsed / duration);
            var up = _jumpData.JumpCurve.Evaluate(elapsed / duration);
            yield return null;
            var target = _targetPositionProvider.Position;
            // The extra height is part of the goal for Y, so JumpCurve decides both arc and
            // landing: from 0 to a target at 0 with 2 extra, a value of 0.5 gives 1.
            Unit.Body.ForceMoveTo(new Vector3(
                Maths.Lerp(start.X, target.X, ahead), Maths.Lerp(start.Y, target.Y + GetMaxHeight(), up),
                Maths.Lerp(start.Z, target.Z, ahead)));
        }
    }

    private float GetMaxHeight() => _jumpData.JumpHeight
        * _jumpData.JumpMaxHeightFunction.Evaluate(Vector3.Distance(Unit.Body.Position, _targetPositionProvider.Position));
}
