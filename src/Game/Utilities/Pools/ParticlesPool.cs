using Skyline.Engine.Rendering.Effects;

namespace Skyline.Utilities.Pools;

/// <summary>A pool of particle effects that restart, with their children, when spawned.</summary>
public sealed class ParticlesPool : Pool<ParticleEffect>
{
    private readonly List<ParticleEffect> _parts = [];

    // Despawning needs no override: a deactivated effect stops and clears its particles.
    public override ParticleEffect Spawn()
    {
        var spawned = base.Spawn();
        spawned.Object.CollectInChildren(_parts);
        _parts.ForEach(static part => part.Play());
        _parts.Clear();
        return spawned;
    }
}
