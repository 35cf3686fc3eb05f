using System.Numerics;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.Combat.Projectiles;

/// <summary>Explodes a projectile when it reaches its target or starts to move away from it. Serves one flight per arming.</summary>
public sealed class ExplodeNearTargetComponent : Component
{
    private Projectile _projectile = null!;
    private IProjectileTarget? _target;
    private ExplodeNearTargetSettings _settings = null!;
    private float _lastDistance;
    private double _enableTime;

    /// <summary>Whether the activation delay has passed.</summary>
    public bool IsActive => Runtime.Clock.GameTime - _enableTime >= _settings.ActivateDelay;

    public bool IsReachedTarget => _target is { HasTarget: true } && Distance <= _settings.DistanceToExplode;

    private float Distance => Vector3.Distance(Object.Position, _target!.Position);

    /// <summary>Arms a projectile for its current flight.</summary>
    public static void Arm(Projectile projectile, IProjectileTarget target, ExplodeNearTargetSettings settings)
    {
        var fuse = projectile.Object.Get<ExplodeNearTargetComponent>() ?? projectile.Object.Add<ExplodeNearTargetComponent>();
        fuse._projectile = projectile;
        fuse._target = target;
        fuse._settings = settings;
        fuse._lastDistance = float.MaxValue;
        fuse._enableTime = Runtime.Clock.GameTime;
        fuse.IsEnabled = true;
    }

    protected override void OnFrame()
    {
        // While the game is paused the distance stops shrinking too.
        if (_target is not { HasTarget: true } || !IsActive || Runtime.Clock.FrameTime <= 0f)
        {
            return;
        }

        var distance = Distance;
        var isMovingAway = !_settings.DisableDistanceControlledExplosion && distance > _lastDistance;
        _lastDistance = distance;
        if (isMovingAway || IsReachedTarget)
        {
            _projectile.Explode(_settings.SplashRadiusExplode);
            GlobalAudioPlayer.PlaySFX(_settings.ExplodeSound);
        }
    }

    /// <summary>The pooled projectile's next flight may be an ordinary one.</summary>
    protected override void OnDisabled() => IsEnabled = false;
}

/// <summary>When and how an <see cref="ExplodeNearTargetComponent"/> explodes.</summary>
public sealed record ExplodeNearTargetSettings
{
    public float DistanceToExplode { get; init; }

    public float SplashRadiusExplode { get; init; }

    public SoundKey? ExplodeSound { get; init; }

    /// <summary>Seconds after the launch in which it can't explode.</summary>
    public float ActivateDelay { get; init; }

    /// <summary>Keeps it from exploding when it moves away from the target.</summary>
    public bool DisableDistanceControlledExplosion { get; init; }
}
