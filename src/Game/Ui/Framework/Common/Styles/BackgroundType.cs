namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>The background behind a popup.</summary>
public enum BackgroundType
{
    Black = 0,
    Colored = 1,
}
