using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Effects;

/// <summary>The templates of every effect, by tag.</summary>
public sealed record EffectsDictionaryStorage(params IReadOnlyList<EffectsDictionaryStorage.EffectContainer> List)
{
    public sealed record EffectContainer(string Tag, params IReadOnlyList<ITemplate<EffectPoolableElement>> Prefabs);
}
