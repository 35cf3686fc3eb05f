using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Windows;

/// <summary>The templates of all screens; of several for one view model the first counts.</summary>
public sealed class ScreensConfig(params IEnumerable<ITemplate> screens)
{
    public IReadOnlyList<ITemplate> Screens { get; } = [.. screens];
}
