using Skyline.Engine.Scenes;

namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>A popup's possible backgrounds; one of them is shown.</summary>
public sealed class ViewBackgroundSettings(params IReadOnlyList<ViewBackgroundSettings.ViewBackground> backgrounds)
{
    /// <summary>Shows the first background of a type, and none where there is no such background.</summary>
    public void EnableBackground(BackgroundType backgroundType)
    {
        foreach (var background in backgrounds)
        {
            background.Object.IsActive = false;
        }

        if (backgrounds.FirstOrDefault(background => background.BackgroundType == backgroundType) is { } shown)
        {
            shown.Object.IsActive = true;
        }
    }

    /// <summary>One of a popup's backgrounds.</summary>
    public sealed record ViewBackground(BackgroundType BackgroundType, SceneObject Object);
}
