using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenarios;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Play.Tests.Campaign;

/// <summary>Fails when somebody is carried over the ground while his feet rest, as by a clip that nobody has ended.</summary>
internal sealed class GlideMonitor
{
    private const float Interval = 0.1f;
    private const float LongestGlide = 1f;

    /// <summary>In metres a second.</summary>
    private const float WalkingSpeed = 2f;

    /// <summary>Metres from a resting foot, as seen from the body: every step goes farther.</summary>
    private const float Rest = 0.2f;

    /// <summary>Metres between a hero and an enemy who makes room for him.</summary>
    private const float Touch = 0.15f;

    /// <summary>The upward part of the normal below which the thrown slide on, as on the canal's bank.</summary>
    private const float Bank = 0.95f;

    private Dictionary<Animator, (Vector3 Position, Vector3 Foot, double Since)> _bodies = [];
    private List<Animator> _found = [];
    private double _next;
    private double _nextSearch;

    /// <summary>Call once a frame.</summary>
    public void Watch(IUnit hero)
    {
        var now = Runtime.Current.Clock.GameTime;
        if (now < _next)
        {
            return;
        }

        _next = now + Interval;
        if (now >= _nextSearch)
        {
            // A search goes through the whole city.
            _nextSearch = now + 1;
            _found = Runtime.Current.Scenes.FindAll<Animator>();
        }

        var before = _bodies;
        _bodies = [];
        foreach (var body in _found.Where(static body => body.Object.IsActiveInScene))
        {
            var position = body.Object.Position;
            var (last, foot, since) = before.GetValueOrDefault(body, (position, default, now));
            var isMoving = Vector3.Distance(position, last) > WalkingSpeed * Interval && IsOnGround(body) && !IsPushed(body, hero);

            // Without a window, a pose is computed only for whoever asks.
            var current = isMoving ? body.Pose.ModelPositions[(int)HumanBone.LeftFoot] : foot;
            if (!isMoving || Vector3.Distance(current, foot) > Rest)
            {
                foot = current;
                since = now;
            }
            else if (now - since > LongestGlide)
            {
                throw new ScenarioException($"{body.Object.Parent?.Name} glides at {position:0}.");
            }

            _bodies[body] = (position, foot, since);
        }
    }

    /// <summary>On his own feet, that is, and not dragged along by a car that he stops or a strand that he swings on.</summary>
    private static bool IsOnGround(Animator body)
    {
        var knees = body.Object.Position + Maths.Up * 0.3f;
        return Runtime.Current.Physics.Raycast(
                knees, -Maths.Up, 0.6f, Runtime.Current.Cameras.ObstacleLayers, out var ground, withTriggers: false)
            && !(body.Object.GetInParents<IUnit>() is { } unit
                && (unit.State.IsCinematicPlaying || UnitUtils.HasAttribute(unit, UnitAttributesUtility.WebSwinging)
                    || (ground.Normal.Y < Bank && UnitUtils.HasAttribute(unit, UnitAttributesUtility.FlyingDown))));
    }

    /// <summary>Enemies give way to a hero who runs into them, or a crowd would hold him.</summary>
    private static bool IsPushed(Animator body, IUnit hero) =>
        hero is { IsExist: true, State.IsMoving: true }
        && body.Object.GetInParents<IUnit>() is { Team: UnitType.Enemy } unit
        && UnitUtils.DistanceBetweenColliders(unit, hero) < Touch;
}
