/*
 * Copies a configured look and size onto a button when the component is created, and again when a
 * caller asks for it. The public properties only store a choice: after changing ButtonStyle,
 * ButtonSize or HasShadow, call the matching Apply method to see the effect. A missing
 * configuration or entry leaves the button as it is.
 */
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>Applies the configured style and size to a button.</summary>
public sealed class ButtonTemplate : Component
{
    public UserInterfaceStyleConfig? Config { get; init; }

    public ButtonStyleType ButtonStyle { get; set; }

    public ButtonSizeType ButtonSize { get; set; }

    public bool HasShadow { get; set; } = true;

    public required ControlAppearance Appearance { get; init; }

    /// <summary>The button's label, which gets the font size.</summary>
    public Label? Text { get; init; }

    public void ApplyStyle(ButtonStyleType buttonStyle)
    {
        ButtonStyle = buttonStyle;
        ApplyStyle();
    }

    public void ApplyStyle()
    {
        if (FindConfig()?.GetButtonStyleConfig(ButtonStyle) is not { } style)
        {
            return;
        }

        // Only states listed in the style are overwritten; others keep their present look.
        foreach (var (state, appearance) in style.Looks)
        {
            // The with expressions make copies, so hiding the shadow here leaves the
            // configuration's own style intact for other buttons.
            Appearance[state] = HasShadow ? appearance : appearance with { Box = appearance.Box with { ShadowColor = Color.Clear } };
        }
    }

    /// <summary>The button keeps its width.</summary>
    public void ApplySize()
    {
        if (FindConfig()?.GetButtonSizeConfig(ButtonSize) is not { } size)
        {
            return;
        }

        Object.Require<Element>().SetHeight(size.ButtonHeight);
        if (Text is not null)
        {
            Text.Size = size.FontSize;
        }
    }

    public void ApplyStyleAndSize()
    {
        ApplyStyle();
        ApplySize();
    }

    protected override void OnCreated() => ApplyStyleAndSize();

    private UserInterfaceStyleConfig? FindConfig()
    {
        // Logged on every lookup, so ApplyStyleAndSize reports a missing configuration twice.
        if (Config is null)
        {
            Log.Error("Can't find UserInterfaceStyleConfig");
        }

        return Config;
    }
}
