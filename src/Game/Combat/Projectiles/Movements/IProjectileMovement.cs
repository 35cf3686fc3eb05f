using Skyline.Combat.Projectiles.Targets;

namespace Skyline.Combat.Projectiles.Movements;

/// <summary>Moves one projectile.</summary>
public interface IProjectileMovement
{
    IProjectileTarget? Target { get; }

    bool IsMove { get; }

    void OnMoveStart();

    void OnMoveStop();

    /// <summary>Called every frame.</summary>
    void Update();

    /// <summary>Called every physics step.</summary>
    void FixedUpdate();

    void SetProjectile(Projectile projectile);
}
