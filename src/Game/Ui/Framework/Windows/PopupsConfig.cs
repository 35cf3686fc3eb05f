using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Windows;

/// <summary>The templates of all popups, the lowest first; of several for one view model the first counts.</summary>
public sealed class PopupsConfig(params IEnumerable<ITemplate> popups)
{
    public IReadOnlyList<ITemplate> Popups { get; } = [.. popups];
}
