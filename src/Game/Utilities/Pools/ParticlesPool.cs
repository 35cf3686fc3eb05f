using Skyline.Engine.Drawing.Effects;

namespace Skyline.Utilities.Pools;

/// <summary>A pool of particle effects, each of which plays from its beginning when it is handed out, with those below it.</summary>
public sealed class ParticlesPool : Pool<ParticleEffect>
{
    private readonly List<ParticleEffect> _parts = [];

    // Coming back needs nothing more: an effect that is hidden stops and drops its particles.
    public override ParticleEffect Spawn()
    {
        var spawned = base.Spawn();
        spawned.Object.CollectBelow(_parts);
        _parts.ForEach(static part => part.Play());
        _parts.Clear();
        return spawned;
    }
}
