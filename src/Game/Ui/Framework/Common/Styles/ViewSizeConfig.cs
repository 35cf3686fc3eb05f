namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>The measures of popups of a size, in canvas units.</summary>
public sealed record ViewSizeConfig(ViewSizeType ViewSize, float ViewHeight, float ViewWidth);
