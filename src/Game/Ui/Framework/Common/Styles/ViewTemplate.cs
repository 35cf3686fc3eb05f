/*
 * Sets up a popup's frame when the component is created: it picks the background, shows or hides
 * the close button and applies the configured size.
 */
using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>Applies a popup's configured size, background and close button.</summary>
public sealed class ViewTemplate : Component
{
    public UserInterfaceStyleConfig? Config { get; init; }

    public ViewSizeType ViewSize { get; init; }

    public BackgroundType BackgroundType { get; init; }

    public bool ShowCloseButton { get; init; }

    public required SceneObject CloseButton { get; init; }

    public required ViewBackgroundSettings ViewBackgroundSettings { get; init; }

    public void ApplyViewSettings()
    {
        ViewBackgroundSettings.EnableBackground(BackgroundType);
        CloseButton.IsActive = ShowCloseButton;
        // Without a configuration or an entry for this size, the element keeps its own dimensions
        // and nothing is logged.
        if (Config?.GetViewSizeConfig(ViewSize) is { } size)
        {
            // Width goes first here, although ViewSizeConfig lists height first.
            Object.Require<Element>().SizeDelta = new Vector2(size.ViewWidth, size.ViewHeight);
        }
    }

    protected override void OnCreated() => ApplyViewSettings();
}
