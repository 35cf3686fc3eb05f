namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>What a popup lies on.</summary>
public enum BackgroundType
{
    Black = 0,
    Colored = 1,
}
