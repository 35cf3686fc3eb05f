using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;

namespace Skyline.Units.Presets;

/// <summary>A unit's appearance: a model template and its variant.</summary>
public sealed class Skin(string name, ITemplate<IUnitAnimator> template)
{
    public string Name { get; } = name;

    public ITemplate<IUnitAnimator> Template { get; } = template;

    /// <summary>Below 0 the template keeps its own look.</summary>
    public int SkinIndex { get; init; } = -1;

    /// <summary>Starts to generate the model in the background, for a unit that is about to appear.</summary>
    public Action? Prefetch { get; init; }
}
