namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>The sizes that buttons come in.</summary>
public enum ButtonSizeType
{
    Small = 0,
    Large = 1,
}
