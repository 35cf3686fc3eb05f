using Skyline.Combat.Damage;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>One projectile of a shot.</summary>
public sealed class SingleWebShootData
{
    /// <summary>The animation event that fires it.</summary>
    public string EventName { get; init; } = "";

    public UnitEffectSpawnAnchor SpawnAnchor { get; init; } = new();

    public SoundKey SpawnSound { get; init; } = new("");

    /// <summary>The key of its pool.</summary>
    public string ProjectileKey { get; init; } = "";

    /// <summary>Metres per second.</summary>
    public float ProjectileSpeed { get; init; }

    /// <summary>How fast it turns towards its target.</summary>
    public float ProjectileRotationSpeed { get; init; }

    public DamageObject Damage { get; init; } = new();
}
