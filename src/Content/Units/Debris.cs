using Skyline.Engine.Drawing.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Units;

/// <summary>What a broken thing leaves; it goes with the last of its particles.</summary>
internal sealed class Debris : Component
{
    private readonly List<ParticleEffect> _effects = [];

    protected override void OnCreated() => Object.CollectBelow(_effects);

    protected override void OnFrame()
    {
        if (_effects.TrueForAll(static effect => effect.IsDone))
        {
            Object.Destroy();
        }
    }
}
