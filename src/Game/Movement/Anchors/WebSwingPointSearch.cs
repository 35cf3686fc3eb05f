using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Bodies;
using Skyline.Utilities.Geometry;

namespace Skyline.Movement.Anchors;

/// <summary>Finds the next swing anchor, as near as possible to the ideal point ahead of and above the hero.</summary>
internal sealed class WebSwingPointSearch(IWebInteractionConfig config, ICameraManager cameraManager)
{
    private readonly CastHit[] _swingCastHits = new CastHit[4];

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
        var usesFallback = config.IsIdealSwingingPointFallbackEnabled && IsInSwingVolume(ideal);
        var (onLeft, onRight) = (FindOnSide(search, -1f, usesFallback), FindOnSide(search, 1f, usesFallback));
        var hand = ChooseHand(onLeft, onRight, preferredHand);
        var chosen = hand == WebSwingHand.Left ? onLeft : onRight;
        return chosen is { Point: var point } && Vector3.Distance(point, head) >= config.SwingMinimalWebLength
            ? new WebSwingPoint(point, hand) { IsInAir = point == ideal }
            : null;
    }

    private static Vector3 Turn(Vector3 direction, Vector3 axis, float degrees) =>
        Vector3.Transform(direction, Quaternion.CreateFromAxisAngle(axis.Normalized(), degrees * Maths.DegreesToRadians));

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

    /// <param name="side">-1 is left, 1 is right.</param>
    private Candidate? FindOnSide(in Search search, float side, bool usesFallback)
    {
        var found = config.AlwaysFindWallClosestPoint
            ? null
            : CastFan(search, Turn(search.Ahead, Maths.Up, side * config.SwingIdealWebVerticalAngle));
        found ??= FindWall(search, Vector3.Cross(Maths.Up, search.Ahead) * side);
        var isAhead = found is { Point: var point } && Vector3.Dot(point - search.Head, search.Ahead) >= 0f;
        return usesFallback && !isAhead ? new Candidate(search.Ideal, 0f) : found;
    }

    /// <summary>Casts rays at points that lie farther and farther from the ideal point along a direction.</summary>
    private Candidate? CastFan(in Search search, Vector3 direction)
    {
        Candidate? best = null;
        var step = config.SwingIdealWebLength / config.SwingRaysCount;
        for (var i = 1; i <= config.SwingRaysCount; i++)
        {
            var offset = search.Ideal + direction * (step * i) - search.Head;
            if (Runtime.Current.Physics.Raycast(
                search.Head, offset, config.SwingIdealWebLength * 2f, config.EnvironmentLayerMask, out var hit, withTriggers: false)
                && Vector3.Distance(hit.Point, search.Ideal) is var distance && distance < (best?.Distance ?? float.MaxValue))
            {
                best = new Candidate(hit.Point, distance);
            }
        }

        return best;
    }

    private Candidate? FindWall(in Search search, Vector3 direction)
    {
        var count = Runtime.Current.Physics.SphereCastAll(
            search.Head + search.Facing, config.WallDetectionSphereCastRadius, direction, config.WallDetectionSphereCastDistance,
            config.EnvironmentLayerMask, _swingCastHits, withTriggers: false);
        foreach (var hit in _swingCastHits.AsSpan(0, count))
        {
            var point = hit.Collider.ClosestPoint(search.Ideal);
            if (hit.Object.Tag != WorldLayers.FloorTag && point.Y > search.Head.Y)
            {
                return new Candidate(point, Vector3.Distance(point, search.Ideal));
            }
        }

        return null;
    }

    private static bool IsInSwingVolume(Vector3 point) => WebSwingVolumeProvider.Instance?.Contains(point) ?? false;

    private WebSwingHand ChooseHand(Candidate? left, Candidate? right, WebSwingHand preferredHand) => (left, right) switch
    {
        (null, _) => WebSwingHand.Right,
        (_, null) => WebSwingHand.Left,
        ({ } l, { } r) => preferredHand == WebSwingHand.Right
            ? l.Distance <= r.Distance - config.SwingTolerantHandDistance ? WebSwingHand.Left : WebSwingHand.Right
            : r.Distance <= l.Distance - config.SwingTolerantHandDistance ? WebSwingHand.Right : WebSwingHand.Left,
    };

    private readonly record struct Search(Vector3 Head, Vector3 Ahead, Vector3 Ideal, Vector3 Facing);

    private readonly record struct Candidate(Vector3 Point, float Distance);
}
