using System.Numerics;
using Skyline.Ai;
using Skyline.Configuration.Settings;
using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Services.Device;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Presentation.Cameras.Placed;

/// <summary>
/// A side-view camera that keeps its target within a dead and a soft zone, and centres between him and the enemies. The game uses
/// <see cref="Camera2D"/> instead.
/// </summary>
public sealed class CameraFollow : Component, ICameraArea, IZoomingCamera
{
    private readonly CoroutineContainer _stabilization = new();
    private readonly CoroutineContainer _zoneSwitch = new();
    private IActiveEnemyProvider _enemies = null!;
    private CameraOffsetSettings _offsets = new();
    private Rect _deadZoneBounds;
    private Rect _softZoneBounds;
    private bool _isEnemySpawned;
    private bool _isFirstFrame = true;
    private int _enemyInView;

    /// <summary>Seconds in which the follow calms down after the number of enemies has changed.</summary>
    public float StabilizeHorizontalScaleDuration { get; init; } = 2f;

    /// <summary>The share of the horizontal rate that is left then.</summary>
    public float HorizontalScaleFactor { get; init; } = 0.3f;

    /// <summary>Metres added to the depth.</summary>
    public float Zoom { get; set; }

    /// <summary>Ignores the enemies.</summary>
    public bool ZoomToPlayer { get; set; }

    public float StabilizeValue { get; private set; }

    public SceneObject? Target { get; set; }

    public float TargetVerticalOffset { get; init; } = 0.5f;

    public required ScreenResolutionSettings Settings { get; init; }

    /// <summary>Seconds from one zone to the other.</summary>
    public float SwitchFollowStateDuration { get; init; }

    public required CameraFollowSettings EmptyZoneSettings { get; init; }

    public required CameraFollowSettings EnemyZoneSettings { get; init; }

    /// <summary>Metres cut from each side of the area.</summary>
    public float CameraSideOffset { get; init; }

    public bool FollowZAxis { get; init; }

    public float DampX { get; init; } = 3f;

    public float DampY { get; init; } = 2f;

    public float DampZ { get; init; } = 3f;

    public float DampXHard { get; init; } = 10f;

    public float DampYHard { get; init; } = 10f;

    /// <summary>The level's ends along x; it has none by default.</summary>
    public float MinLeft { get; init; } = float.NegativeInfinity;

    /// <inheritdoc cref="MinLeft"/>
    public float MaxRight { get; init; } = float.PositiveInfinity;

    public CameraFollowSettings ZoneSettings { get; private set; } = new();

    public Rect AreaBounds { get; private set; }

    public bool IsEnemySpawned => _enemies.ActiveEnemy.Count > 0;

    public float SideOffset => CameraSideOffset + AreaBounds.Width * 0.5f;

    public Vector3 TargetPosition => Target.Exists() ? Target.Position : Vector3.Zero;

    public Vector3 MiddlePosition => TargetPosition + new Vector3(0f, -_offsets.HeightOffset, _offsets.Depth + Zoom);

    public float HorizontalMoveScale => Maths.Lerp(1f, HorizontalScaleFactor, Math.Clamp(StabilizeValue, 0f, 1f));

    private Camera Camera => field ??= new Camera(Object);

    private float FollowedHeight => TargetPosition.Y + TargetVerticalOffset;

    /// <summary>The camera coordinate that puts the target on the nearer edge of a zone.</summary>
    public static float FindClosestBounds(float current, float target, float min, float max) =>
        current + target - (IsMinClosest(target, min, max) ? min : max);

    public static bool IsMinClosest(float value, float min, float max) => MathF.Abs(value - min) < MathF.Abs(value - max);

    [Inject]
    public void Construct(IActiveEnemyProvider enemies) => _enemies = enemies;

    public void SetUnitTarget(IUnit unit)
    {
        Target = unit.Animator.GetBone(HumanBone.Chest);
        Object.Position = Object.Position with { Z = FollowZAxis ? MiddlePosition.Z : _offsets.Depth };
        LerpStates(1f);
        InitAllBounds();
        _isFirstFrame = true;
    }

    protected override void OnCreated() => LerpStates(1f);

    protected override void OnEnabled() => InitResolution();

    protected override void OnDestroyed()
    {
        _stabilization.Stop();
        _zoneSwitch.Stop();
    }

    protected override void OnLateFrame() => InitAllBounds();

    protected override void OnFrame()
    {
        if (!Target.Exists())
        {
            return;
        }

        TrySetFollowState();
        var (from, middle) = (Object.Position, MiddlePosition);
        if (_isFirstFrame)
        {
            _isFirstFrame = false;
            Object.Position = new Vector3(
                TargetPosition.X - AreaBounds.Width * (ZoneSettings.ScreenX - 0.5f),
                FindClosestBounds(from.Y, FollowedHeight, _deadZoneBounds.Y, _deadZoneBounds.Top),
                FollowZAxis ? middle.Z : _offsets.Depth);
            return;
        }

        var (borders, halfWidth) = (_offsets.VerticalBorders, AreaBounds.Width * 0.5f);
        Object.SetPositionAndRotation(
            new Vector3(
                Limit(FollowX(from.X, middle.X), MinLeft + halfWidth, MaxRight - halfWidth),
                Limit(FollowY(from.Y), borders.X + from.Y - AreaBounds.Y, borders.Y + from.Y - AreaBounds.Top),
                FollowZAxis ? Approach(from.Z, middle.Z, DampZ) : _offsets.Depth),
            Quaternion.Normalize(new Quaternion(0f, 180f, _offsets.ViewAngle, 0f)));
    }

    private static float Approach(float from, float to, float rate) => from + (to - from) * MathF.Min(rate * Runtime.Clock.FrameTime, 1f);

    /// <summary>The lower limit wins where the two cross.</summary>
    private static float Limit(float value, float min, float max) => value < min ? min : MathF.Min(value, max);

    private float FollowX(float x, float target)
    {
        if (target < _softZoneBounds.X || target > _softZoneBounds.Right)
        {
            return Approach(x, FindClosestBounds(x, target, _softZoneBounds.X, _softZoneBounds.Right), DampXHard);
        }

        if (target >= _deadZoneBounds.X && target <= _deadZoneBounds.Right)
        {
            return x;
        }

        SetEnemyCount(_enemies.ActiveEnemy.Count);
        var center = _enemyInView < 1 || ZoomToPlayer ? target : (AverageEnemyX() + target) * 0.5f;
        return Approach(x, FindClosestBounds(x, center, _deadZoneBounds.X, _deadZoneBounds.Right), DampX * HorizontalMoveScale);
    }

    private float AverageEnemyX()
    {
        var (enemies, sum) = (_enemies.ActiveEnemy, 0f);
        for (var i = 0; i < enemies.Count; i++)
        {
            sum += enemies[i].Object.Position.X;
        }

        return sum / enemies.Count;
    }

    private float FollowY(float y)
    {
        var height = FollowedHeight;
        var (zone, rate) = height < _softZoneBounds.Y || height > _softZoneBounds.Top
            ? (_softZoneBounds, DampYHard)
            : (_deadZoneBounds, DampY);
        return height < zone.Y || height > zone.Top ? Approach(y, FindClosestBounds(y, height, zone.Y, zone.Top), rate) : y;
    }

    private void SetEnemyCount(int count)
    {
        if (count != _enemyInView)
        {
            _enemyInView = count;
            _stabilization.Start(CoroutineExtention.StartLerp(StabilizeHorizontalScaleDuration, SetStabilizeValue));
        }
    }

    private void SetStabilizeValue(float value) => StabilizeValue = value;

    private void TrySetFollowState()
    {
        if (IsEnemySpawned != _isEnemySpawned && !_zoneSwitch.IsPlaying)
        {
            _isEnemySpawned = IsEnemySpawned;
            _zoneSwitch.Start(CoroutineExtention.StartLerp(SwitchFollowStateDuration, LerpStates));
        }
    }

    private void LerpStates(float t) =>
        ZoneSettings = _isEnemySpawned ? EmptyZoneSettings.Lerp(EnemyZoneSettings, t) : EnemyZoneSettings.Lerp(EmptyZoneSettings, t);

    private void InitResolution() => _offsets = Settings.GetOffsetSettings(Runtime.Cameras.Output.Aspect);

    private void InitAllBounds()
    {
        Camera.Size = Runtime.Cameras.Output.Size;
        Camera.FieldOfView = Runtime.Cameras.Output.FieldOfView;
        var (area, zone) = (InitBounds(1f, 1f, 0.5f, 0.5f), ZoneSettings);
        AreaBounds = area with { X = area.X + CameraSideOffset, Width = area.Width - 2f * CameraSideOffset };
        _deadZoneBounds = InitBounds(zone.DeadZoneWidth, zone.DeadZoneHeight, zone.ScreenX, zone.ScreenY);
        _softZoneBounds = InitBounds(zone.SoftZoneWidth, zone.SoftZoneHeight, zone.ScreenX, zone.ScreenY);
    }

    /// <summary>A zone of the screen on the target's depth plane.</summary>
    private Rect InitBounds(float width, float height, float x, float y)
    {
        var (center, half) = (new Vector2(1f - x, 1f - y), new Vector2(width, height) * 0.5f);
        return Rect.Between(OnPlane(center - half), OnPlane(center + half));
    }

    private Vector2 OnPlane(Vector2 viewport)
    {
        var pixel = Vector2.Clamp(viewport, Vector2.Zero, Vector2.One) * Camera.Size;
        var point = Camera.ScreenToWorld(pixel, MathF.Abs(Object.Position.Z - TargetPosition.Z));
        return new Vector2(point.X, point.Y);
    }
}
