using Skyline.Combat.Projectiles.Targets;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Pools;

namespace Skyline.Combat.Projectiles;

/// <summary>A pooled ground marker that shows where a projectile will land, for as long as it flies.</summary>
public sealed class LandingIndicator : ProgressivePoolObject
{
    public const string PoolKey = "LandIndicator";

    private Projectile? _projectile;
    private IProjectileTarget? _projectileTarget;

    /// <summary>The visible part; shown once the projectile has its target.</summary>
    public required SceneObject Shadow { get; init; }

    public void Init(Projectile projectile, IProjectileTarget target)
    {
        _projectile = projectile;
        _projectileTarget = target;
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (_projectile is null || _projectileTarget is null)
        {
            return;
        }

        Object.Position = _projectileTarget.Position;
        Shadow.IsActive = _projectileTarget.HasTarget;
        if (!_projectile.IsRunning)
        {
            ReturnElement();
        }
    }

    protected override void Reset()
    {
        _projectile = null;
        _projectileTarget = null;
    }
}
