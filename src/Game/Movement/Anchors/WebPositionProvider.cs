using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Bodies;
using Skyline.World.Districts;

namespace Skyline.Movement.Anchors;

/// <inheritdoc cref="IWebPositionProvider"/>
public sealed class WebPositionProvider(
    IWebInteractionConfig config, ICameraManager cameraManager, ICarChaseMissionConfiguration carChaseConfiguration) : IWebPositionProvider
{
    // A look along a street sweeps dozens of lamps and edges, and a short list would hold only the nearest.
    private readonly CastHit[] _zipCastHits = new CastHit[64];
    private readonly WebSwingPointSearch _swingSearch = new(config, cameraManager);
    private WebHandle? _currentWebHandle;
    private IUnitWebInteractionConfig? _unitConfig;
    private Vector3 _currentPoint;

    public bool HasZipPoint { get; private set; }

    public bool IsEnemyZipPoint { get; private set; }

    public (Vector3 Point, SceneObject? Transform, IWebHandle? Handle) CurrentZipPoint =>
        (_currentPoint, _currentWebHandle is { IsFixed: true } handle ? handle.Object : null, _currentWebHandle);

    public void ClearCurrentZipPoint() => HasZipPoint = false;

    public void OnStickInputChange(Vector2 stickDirection) => _swingSearch.StickDirection = stickDirection;

    public WebSwingPoint? GetPointForSwinging(IUnitBody player, WebSwingHand preferredHand) => _swingSearch.Find(player, preferredHand);

    public void SetConfigurationForUnit(IUnit unit)
    {
        _unitConfig = config.GetUnitConfig(unit.Stats.Preset.Id);
        _currentWebHandle = null;
        HasZipPoint = false;
    }

    /// <summary>Picks the anchor nearest to the line of sight, with hysteresis so that the aim doesn't flicker.</summary>
    public void SearchPointForZipping(IUnitBody player)
    {
        var aim = Aim(player);
        HasZipPoint &= _currentWebHandle.Exists();
        if (HasZipPoint && _currentWebHandle!.IsFixed)
        {
            _currentPoint = _currentWebHandle.Position;
        }

        var currentScore = HasZipPoint ? aim.MissOf(_currentPoint) + _currentWebHandle!.Compensation : float.MaxValue;
        var hits = Sweep(aim);
        if (Choose(hits, aim, currentScore, HeadOf(player)) is { } best && CanZipToPoint(best.Point, player))
        {
            (_currentWebHandle, _currentPoint) = best;
            HasZipPoint = true;
            IsEnemyZipPoint = best.Handle.IsEnemy;
            return;
        }

        HasZipPoint = HasZipPoint
            && !(hits.IsEmpty && IsOutOfSearch(aim))
            && currentScore <= config.LockedDistance
            && CanZipToPoint(_currentPoint, player);
    }

    private SightLine Aim(IUnitBody player)
    {
        var camera = cameraManager.PlayerCamera;
        var (eye, ahead) = (camera.Position, camera.Transform.Forward);
        var distance = Vector3.Dot(player.Position - eye, ahead) + config.MinCastDistance;
        return new SightLine(eye + ahead * distance, ahead, camera.Transform.Up);
    }

    private Span<CastHit> Sweep(in SightLine aim)
    {
        var half = config.CastCapsuleHeight * 0.5f;
        var count = Runtime.Current.Physics.CapsuleCastAll(
            aim.Origin - aim.Up * (half - config.CastCapsuleVerticalOffset),
            aim.Origin + aim.Up * (half + config.CastCapsuleVerticalOffset),
            config.CastSphereRadius, aim.Ahead, carChaseConfiguration.MissionCarSearchDistance, config.CastLayerMask, _zipCastHits);
        return _zipCastHits.AsSpan(0, count);
    }

    private (WebHandle Handle, Vector3 Point)? Choose(ReadOnlySpan<CastHit> hits, in SightLine aim, float currentScore, Vector3 head)
    {
        (WebHandle Handle, Vector3 Point)? best = null;
        var bestScore = float.MaxValue;
        foreach (var hit in hits)
        {
            if (hit.Object.Get<WebHandle>() is not { } handle || !IsAvailable(handle, hit.Distance))
            {
                continue;
            }

            var point = handle.IsFixed ? handle.Position : hit.Collider.ClosestPoint(aim.At(Depth(hit)));
            if (!handle.IsEnemy && aim.DepthOf(point) < config.IgnoreZipPointsDistance)
            {
                continue;
            }

            var score = aim.MissOf(point) - (handle.IsFixed ? config.FixedPointCompensation : 0f) + handle.Compensation;
            var isChallenger = HasZipPoint && handle != _currentWebHandle;
            var isBetter = score < (isChallenger ? currentScore - config.Tolerance : bestScore);
            var isHeldBetter = isChallenger && bestScore > currentScore;

            // An anchor beyond a barrier changes nothing. That is looked for last, as it takes a ray.
            if ((isBetter || isHeldBetter) && !DistrictBarriers.AreBetween(head, point))
            {
                best = isBetter ? (handle, point) : (_currentWebHandle!, _currentPoint);
                bestScore = isBetter ? score : currentScore;
            }
        }

        return best;
    }

    /// <summary>A sweep that starts inside a handle reports no hit point, so a nearby one is used.</summary>
    private float Depth(in CastHit hit) => hit.Distance == 0f ? config.CastSphereRadius * 0.5f : hit.Distance;

    private bool IsAvailable(WebHandle handle, float distance) =>
        (distance <= config.MaxCastDistance || handle.Type == WebHandleType.MissionCar)
        && handle.IsAvailableForZipping
        && (_unitConfig is null || _unitConfig.AvailableHandleTypes.Contains(handle.Type));

    /// <summary>A mission's car is held much longer than anything else, but not for ever.</summary>
    private bool IsOutOfSearch(in SightLine aim) =>
        _currentWebHandle is { Type: WebHandleType.MissionCar, IsFixed: true } car
        && Vector3.Distance(aim.Origin, car.Position) + car.Radius > carChaseConfiguration.MissionCarSearchDistance + config.LockedDistance;

    private bool CanZipToPoint(Vector3 point, IUnitBody player)
    {
        var head = HeadOf(player);
        var offset = point - head;
        return !Runtime.Current.Physics.Raycast(head, offset, offset.Length(), config.EnvironmentLayerMask, out _, withTriggers: false)
            && !DistrictBarriers.AreBetween(head, point);
    }

    private static Vector3 HeadOf(IUnitBody player) => player.Position + Maths.Up * player.Height;

    /// <summary>The camera's view direction, starting at the hero.</summary>
    private readonly record struct SightLine(Vector3 Origin, Vector3 Ahead, Vector3 Up)
    {
        public Vector3 At(float distance) => Origin + Ahead * distance;

        public float DepthOf(Vector3 point) => Vector3.Dot(point - Origin, Ahead);

        /// <summary>Distance of a point from the ray, weighted by its angle; infinite behind the origin.</summary>
        public float MissOf(Vector3 point)
        {
            var depth = DepthOf(point);
            return depth > 0f ? (point - At(depth)).Length() * (point - Origin).Length() / depth : float.MaxValue;
        }
    }
}
