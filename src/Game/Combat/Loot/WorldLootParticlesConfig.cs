using Skyline.Metagame.Core.Resources;

namespace Skyline.Combat.Loot;

/// <summary>Which pickup shows which kind of resource.</summary>
public sealed class WorldLootParticlesConfig
{
    public List<ResourceLootParticle> Settings { get; init; } = [];

    /// <summary>Empty for a kind that has no pickup.</summary>
    public string GetResourceParticleKey(IResource resource) => Settings.Find(entry => entry.Resource.IsMatch(resource))?.Key ?? "";
}

/// <summary>A kind of resource and the pool key of its pickup.</summary>
public sealed record ResourceLootParticle(IResource Resource, string Key);
