using Skyline.Engine.Scenes;

namespace Skyline.Content.Ui;

/// <summary>The window templates of one area of the UI.</summary>
public sealed class WindowList
{
    public IReadOnlyList<ITemplate> Screens { get; init; } = [];

    public IReadOnlyList<(PopupLayer Layer, ITemplate Template)> Popups { get; init; } = [];

    public IReadOnlyList<ITemplate> Components { get; init; } = [];
}
