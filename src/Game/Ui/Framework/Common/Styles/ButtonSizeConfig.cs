namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>The measures of buttons of a size, in canvas units.</summary>
public sealed record ButtonSizeConfig(ButtonSizeType ButtonSize, float ButtonHeight, float FontSize);
