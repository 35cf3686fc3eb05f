using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Effects;

/// <summary>All effects of the game: for each tag the templates that it is drawn from.</summary>
public sealed record EffectsDictionaryStorage(params IReadOnlyList<EffectsDictionaryStorage.EffectContainer> List)
{
    public sealed record EffectContainer(string Tag, params IReadOnlyList<ITemplate<EffectPoolableElement>> Prefabs);
}
