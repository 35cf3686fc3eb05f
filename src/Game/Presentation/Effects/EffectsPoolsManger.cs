/*
 * Fills the effect pools at construction with the prefabs of the stored effects, then gives each
 * element that the base class reports as created a PerformanceDependantRenderer.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Services.Device;
using Skyline.Utilities.Pools;

namespace Skyline.Presentation.Effects;

/// <summary>Hands out the game's visual effects.</summary>
public sealed class EffectsPoolsManger : AbstractPoolsManager
{
    public EffectsPoolsManger(EffectsDictionaryStorage effectsStorage, Container diContainer)
        : base(diContainer, "Pool.", keepsWorldPlace: true)
    {
        foreach (var effect in effectsStorage.List)
        {
            foreach (var prefab in effect.Prefabs)
            {
                // Prefabs of one effect share its tag; an effect without prefabs adds nothing.
                AddElementPrefab(effect.Tag, prefab);
            }
        }
    }

    protected override void OnElementCreated(AbstractPoolableElement element) => element.Object.Add<PerformanceDependantRenderer>();
}
