/*
 * Places the unit anew on each step of a timed lerp, between the position saved in OnEnter and a
 * goal worked out afresh from the target's present position. One curve gives the share of the way
 * covered, the other the share of VerticalOffset, and the animation's own rise is added on top.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Leaps onto a unit along two curves, following it as it moves.</summary>
public sealed class JumpToUnitTaskNode : UnitTaskNode
{
    private Vector3 _start;
    /// <summary>
    /// Sum of the animation's vertical steps, needed because ForceMoveTo gets a whole position each
    /// time.
    /// </summary>
    private float _rootMotionHeight;

    public required UnitSharedVariable Target { get; init; }

    public AnimationTriggerSharedVariable MoveAnimation { get; init; } = new();

    public required FloatSharedVariable Duration { get; init; }

    public required CurveSharedVariable HorizontalAxisCurve { get; init; }

    public required CurveSharedVariable VerticalAxisCurve { get; init; }

    public FloatSharedVariable VerticalOffset { get; init; } = new();

    public Vector3SharedVariable TargetPositionOffset { get; init; } = new();

    public bool PlayAnimation { get; init; } = true;

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        if (PlayAnimation)
        {
            Actor.Animator.SetTrigger(Require(MoveAnimation));
        }

        yield return CoroutineExtention.StartLerp(Duration, Place);
    }

    protected override void OnEnter()
    {
        _start = Actor.Object.Position;
        _rootMotionHeight = 0f;
    }

    private void Place(float t)
    {
        var offset = TargetPositionOffset.Value;
        // Only the length of the offset and the sign of X count: (3, 0, 4) puts the goal 5 short
        // of the target along the unit's forward, (-3, 0, 4) puts it 5 beyond.
        var goal = Require(Target).Body.Position - Actor.Body.Forward * (offset.X < 0f ? -offset.Length() : offset.Length());
        var across = Math.Clamp(Require(HorizontalAxisCurve).Evaluate(t), 0f, 1f);
        var height = VerticalOffset.Value * Math.Clamp(Require(VerticalAxisCurve).Evaluate(t), 0f, 1f);
        _rootMotionHeight += Actor.Animator.DeltaPosition.Y;
        Actor.Body.ForceMoveTo(Vector3.Lerp(_start, goal, across) + Maths.Up * (height + _rootMotionHeight));
    }
}
