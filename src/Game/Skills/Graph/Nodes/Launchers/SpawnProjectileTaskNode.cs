using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Launchers;

/// <summary>Fires a projectile from a point in a direction; it may splash around the unit it hits.</summary>
public sealed class SpawnProjectileTaskNode : ProjectileTaskNode
{
    public required Vector3SharedVariable SpawnPosition { get; init; }

    public required Vector3SharedVariable SpawnDirection { get; init; }

    public DamageSharedVariable SplashDamage { get; init; } = new();

    protected override void OnEnter() =>
        Arm(Retrieve(SpawnPosition.Value), MovementNode.Movement)
            .SetSplash(SplashDamage.Value is { } splash ? Context.Launcher.ConstructDamage(splash) : null, SplashRadius)
            .StartMovement(SpawnPosition.Value, SpawnDirection.Value, DestroyOnHit.Value);
}
