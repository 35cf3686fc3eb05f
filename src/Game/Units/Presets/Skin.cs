using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;

namespace Skyline.Units.Presets;

/// <summary>A look that a unit can wear: a body's template and which of its variants shows.</summary>
public sealed class Skin(string name, ITemplate<IUnitAnimator> template)
{
    public string Name { get; } = name;

    public ITemplate<IUnitAnimator> Template { get; } = template;

    /// <summary>Below 0 the template keeps its own look.</summary>
    public int SkinIndex { get; init; } = -1;
}
