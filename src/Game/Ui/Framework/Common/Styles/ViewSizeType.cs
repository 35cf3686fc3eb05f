namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>The sizes that popups come in.</summary>
public enum ViewSizeType
{
    Small = 0,
    Medium = 1,
    Large = 2,
}
