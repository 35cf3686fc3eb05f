/*
 * Runs a dash in up to three timed stages: an optional wind-up, a jump and a damage animation.
 * OnEnter records the start and makes fresh helpers, OnUpdate plays the stages, and Place moves
 * the body on each step of the jump. The strike comes from outside that sequence, through
 * HandleAnimationEvent, and is dropped once the leap has been blocked.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Winds up, dashes to the near side of a unit and strikes it.</summary>
public sealed class DashTaskNode : UnitTaskNode
{
    private Vector3 _start;
    private GuidedLeap _leap = null!;
    private LandingPoint _landing = null!;

    public required UnitSharedVariable Target { get; init; }

    public required DashConfigSharedVariable DashConfig { get; init; }

    public override void HandleAnimationEvent(string eventName)
    {
        // Events reach nodes that are not running too, and _leap is null before the first OnEnter,
        // so IsRunning is tested first.
        if (IsRunning && !_leap.IsBlocked && eventName == AnimatorEventsConfig.CHECK_FOR_HIT
            && DashConfig.Value is { } dash && Target.Existing is { } target)
        {
            Actor.CombatManager.SendDamage(Context.Launcher.ConstructDamage(dash.Damage), [target]);
        }
    }

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        if (Target.Existing is null)
        {
            yield break;
        }

        var (dash, animator) = (Require(DashConfig), Actor.Animator);
        Actor.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        if (dash.PlayPrepare)
        {
            yield return Wait.Seconds(animator.SetTrigger(dash.PrepareAnimation));
        }

        yield return CoroutineExtention.StartLerp(animator.SetTrigger(dash.JumpAnimation), t => Place(dash, t));
        yield return Wait.Seconds(animator.SetTrigger(dash.DamageAnimation));
    }

    protected override void OnEnter()
    {
        _start = Actor.Object.Position;
        _leap = new GuidedLeap(Actor);
        _landing = new LandingPoint(Actor);
    }

    private void Place(DashConfig dash, float t)
    {
        if (Target.Existing is { Body: var target })
        {
            // With radii of 0.5 and 0.4 and an offset of 0.1 the gap is 1, so a target 5 away
            // gives a goal 4 away.
            var gap = target.Radius + Actor.Body.Radius + dash.JumpToTargetOffset;
            var goal = target.Position - (target.Position - Actor.Body.Position).Normalized() * gap;

            // Whoever is out of reach, such as high in the air, is neither followed nor hit.
            _leap.IsBlocked |= goal.Y > _start.Y + LandingPoint.DefaultReach || !_landing.TryFollow(target, goal);
            goal = _landing.Position.WithY(MathF.Max(_landing.Position.Y, goal.Y));
            // Clamped because Vector3.Lerp itself would run past the ends when the curve leaves 0
            // to 1.
            _leap.MoveTo(Vector3.Lerp(_start, goal, Math.Clamp(dash.JumpCurve.Evaluate(t), 0f, 1f)));
        }
    }
}
