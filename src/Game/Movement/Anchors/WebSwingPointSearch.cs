using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Units.Bodies;
using Skyline.Utilities.Geometry;
using Skyline.World;

namespace Skyline.Movement.Anchors;

/// <summary>Finds the next swing anchor, as near as possible to the ideal point ahead of and above the hero.</summary>
internal sealed class WebSwingPointSearch(IWebInteractionConfig config, ICameraManager cameraManager)
{
    /// <summary>Metres before the anchor in which a strand may touch the building.</summary>
    private const float Graze = 2f;

    private readonly CastHit[] _swingCastHits = new CastHit[4];
    private readonly Collider[] _around = new Collider[48];
    private WebSwingVolumeProvider? _volumes;

    /// <summary>As the player holds it: x to the right, y forward.</summary>
    public Vector2 StickDirection { get; set; }

    public WebSwingPoint? Find(IUnitBody player, WebSwingHand preferredHand)
    {
        var head = player.Position + Maths.Up * player.Height;
        var ahead = Heading().ToVector3();
        var right = Vector3.Cross(Maths.Up, ahead);
        var ideal = head + Turn(ahead, right, -config.SwingIdealWebHorizontalAngle) * config.SwingIdealWebLength;
        if (config.AlwaysUseIdealSwingingPoint)
        {
            return new WebSwingPoint(ideal, preferredHand) { IsInAir = true };
        }

        var search = new Search(head, ahead, ideal, player.Forward);
        var leftHold = FindHold(search, -1f, right);
        var rightHold = FindHold(search, 1f, right);
        var (leftAhead, rightAhead) = (IfAhead(search, leftHold), IfAhead(search, rightHold));
        if (leftAhead is not null || rightAhead is not null)
        {
            (leftHold, rightHold) = (leftAhead, rightAhead);
        }
        else if (config.IsIdealSwingingPointFallbackEnabled && IsInSwingVolume(ideal) && !CanWait(player))
        {
            return new WebSwingPoint(ideal, preferredHand) { IsInAir = true };
        }

        return Choose(leftHold, rightHold, preferredHand) is { } chosen
            && Vector3.Distance(chosen.Position, head) >= config.SwingMinimalWebLength
            ? chosen with { Hand = SuitsEitherHand(chosen.Position - head, right) ? preferredHand : chosen.Hand }
            : null;
    }

    private static Vector3 Turn(Vector3 direction, Vector3 axis, float degrees) =>
        Vector3.Transform(direction, Quaternion.CreateFromAxisAngle(axis.Normalized(), degrees * Maths.DegreesToRadians));

    private bool SuitsEitherHand(Vector3 strand, Vector3 right) =>
        MathF.Abs(Maths.Angle(strand, right) - 90f) < config.SwingEitherHandAngle;

    private Vector2 Heading()
    {
        var camera = cameraManager.PlayerCamera.Forward;
        if (!config.UseMovementJoystickDirection || StickDirection.IsZero())
        {
            return camera;
        }

        // Nobody swings backward: a stick held that way means a turn as wide as can be swung.
        var limit = config.JoystickDirectionMaxAngle;
        if (Maths.Angle(StickDirection.ToVector3(), Maths.Forward) > limit)
        {
            var (sin, cos) = MathF.SinCos(limit * Maths.DegreesToRadians);
            StickDirection = new Vector2(StickDirection.X >= 0f ? sin : -sin, cos);
        }

        return CameraUtility.ConvertToCameraDirection(StickDirection, camera);
    }

    private Hold? FindHold(in Search search, float side, Vector3 right)
    {
        var hold = config.AlwaysFindWallClosestPoint
            ? null
            : Fan(search, Turn(search.Ahead, Maths.Up, side * config.SwingIdealWebVerticalAngle));
        return IfAhead(search, hold) ?? FindCorner(search, right * side) ?? hold ?? FindWall(search, right * side);
    }

    private Hold? IfAhead(in Search search, Hold? hold) => hold is { } found && IsAhead(search, found.Point) ? hold : null;

    /// <summary>An anchor that is passed at once, or lies more aside than ahead, gives a flat swing that only brakes.</summary>
    private bool IsAhead(in Search search, Vector3 point)
    {
        var way = (point - search.Head).Flat();
        return Vector3.Dot(way, search.Ahead) >= config.SwingMinimalLead && Maths.Angle(way, search.Ahead) <= config.SwingWidestAngle;
    }

    /// <summary>Rays pass over roofs and beside masts: what stands around the best point offers its nearest corner.</summary>
    private Hold? FindCorner(in Search search, Vector3 side)
    {
        Hold? best = null;
        var count = Runtime.Current.Physics.OverlapSphere(
            search.Ideal, config.SwingCornerReach, config.EnvironmentLayerMask, _around, withTriggers: false);
        foreach (var collider in _around.AsSpan(0, count))
        {
            var point = collider.ClosestPoint(search.Ideal);
            if (Vector3.Dot(point - search.Head, side) >= 0f && IsAhead(search, point) && CanHold(search, collider, point))
            {
                best = Nearer(best, new Hold(point, Vector3.Distance(point, search.Ideal)));
            }
        }

        return best;
    }

    /// <summary>Looks at points that lie farther and farther beyond the best one.</summary>
    private Hold? Fan(in Search search, Vector3 direction)
    {
        Hold? best = null;
        var step = config.SwingIdealWebLength / config.SwingRaysCount;
        for (var i = 1; i <= config.SwingRaysCount; i++)
        {
            var way = search.Ideal + direction * (step * i) - search.Head;
            if (Runtime.Current.Physics.Raycast(
                search.Head, way, config.SwingIdealWebLength * 2f, config.EnvironmentLayerMask, out var hit, withTriggers: false)
                && Carries(search, hit.Point))
            {
                best = Nearer(best, new Hold(hit.Point, Vector3.Distance(hit.Point, search.Ideal)));
            }
        }

        return best;
    }

    private static Hold Nearer(Hold? best, Hold next) => best is { } known && known.Distance <= next.Distance ? known : next;

    /// <summary>A low anchor would drag the hero into the wall or over the street.</summary>
    private bool Carries(in Search search, Vector3 point)
    {
        var way = point - search.Head;
        var aside = way.Flat() - search.Ahead * Vector3.Dot(way, search.Ahead);
        return way.Y > MathF.Max(aside.Length() * config.SwingMinimalSteepness, config.SwingMinimalHeight);
    }

    private Hold? FindWall(in Search search, Vector3 direction)
    {
        var count = Runtime.Current.Physics.SphereCastAll(
            search.Head + search.Facing, config.WallDetectionSphereCastRadius, direction, config.WallDetectionSphereCastDistance,
            config.EnvironmentLayerMask, _swingCastHits, withTriggers: false);
        foreach (var hit in _swingCastHits.AsSpan(0, count))
        {
            var point = hit.Collider.ClosestPoint(search.Ideal);
            if (CanHold(search, hit.Collider, point))
            {
                return new Hold(point, Vector3.Distance(point, search.Ideal));
            }
        }

        return null;
    }

    private bool CanHold(in Search search, Collider collider, Vector3 point) =>
        collider.Object.Tag != WorldLayers.FloorTag && Carries(search, point) && IsInSight(search, point);

    private bool IsInSight(in Search search, Vector3 point)
    {
        var way = point - search.Head;
        return !Runtime.Current.Physics.Raycast(
            search.Head, way, way.Length() - Graze, config.EnvironmentLayerMask, out _, withTriggers: false);
    }

    /// <summary>High up, a moment's fall costs nothing, and mostly brings the next house into reach.</summary>
    private bool CanWait(IUnitBody player) => player.Velocity.Y > -config.SwingInAirFallSpeed && !Runtime.Current.Physics.Raycast(
        player.Position + Maths.Up, -Maths.Up, config.SwingInAirClearance, config.EnvironmentLayerMask, out _, withTriggers: false);

    private bool IsInSwingVolume(Vector3 point)
    {
        _volumes = _volumes.Exists() ? _volumes : Runtime.Current.Scenes.Find<WebSwingVolumeProvider>();
        return _volumes?.Contains(point) ?? false;
    }

    private WebSwingPoint? Choose(Hold? left, Hold? right, WebSwingHand preferredHand)
    {
        var hand = (left, right) switch
        {
            (null, _) => WebSwingHand.Right,
            (_, null) => WebSwingHand.Left,
            ({ } l, { } r) => preferredHand == WebSwingHand.Right
                ? l.Distance <= r.Distance - config.SwingTolerantHandDistance ? WebSwingHand.Left : WebSwingHand.Right
                : r.Distance <= l.Distance - config.SwingTolerantHandDistance ? WebSwingHand.Right : WebSwingHand.Left,
        };
        return (hand == WebSwingHand.Left ? left : right) is { } hold ? new WebSwingPoint(hold.Point, hand) : null;
    }

    private readonly record struct Search(Vector3 Head, Vector3 Ahead, Vector3 Ideal, Vector3 Facing);

    private readonly record struct Hold(Vector3 Point, float Distance);
}
