namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>The dimensions of a button size, in canvas units.</summary>
public sealed record ButtonSizeConfig(ButtonSizeType ButtonSize, float ButtonHeight, float FontSize);
