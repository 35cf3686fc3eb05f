/*
 * Holds the tables from which ButtonTemplate and ViewTemplate read their looks and dimensions.
 * Each lookup scans its list and returns the first entry of the requested type, or null when there
 * is none, so callers must handle a missing entry.
 */
namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>The styles and sizes of all buttons and popups.</summary>
public sealed class UserInterfaceStyleConfig
{
    public IReadOnlyList<ButtonStyleConfig> ButtonStyles { get; init; } = [];

    public IReadOnlyList<ButtonSizeConfig> ButtonSizes { get; init; } = [];

    public IReadOnlyList<ViewSizeConfig> ViewSizes { get; init; } = [];

    public ButtonStyleConfig? GetButtonStyleConfig(ButtonStyleType buttonStyleType) =>
        ButtonStyles.FirstOrDefault(style => style.StyleType == buttonStyleType);

    public ButtonSizeConfig? GetButtonSizeConfig(ButtonSizeType sizeType) =>
        ButtonSizes.FirstOrDefault(size => size.ButtonSize == sizeType);

    public ViewSizeConfig? GetViewSizeConfig(ViewSizeType sizeType) => ViewSizes.FirstOrDefault(size => size.ViewSize == sizeType);
}
