using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Windows;

/// <summary>The templates of all components; of several for one view model the first counts.</summary>
public sealed class ComponentsConfig(params IEnumerable<ITemplate> components)
{
    public IReadOnlyList<ITemplate> Components { get; } = [.. components];
}
