namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>The dimensions of a popup size, in canvas units.</summary>
public sealed record ViewSizeConfig(ViewSizeType ViewSize, float ViewHeight, float ViewWidth);
