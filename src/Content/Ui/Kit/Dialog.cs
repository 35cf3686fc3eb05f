using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;

namespace Skyline.Content.Ui.Kit;

/// <summary>The frame of a popup: a titled panel that pops in over a dimmed screen, with a close button that answers to Back.</summary>
public sealed class Dialog
{
    private readonly DialogOpener _opener;

    public Dialog(UiKit kit, Element parent, string titleKey, ViewSizeType size)
    {
        Root = UiKit.Node(parent, titleKey).Fill();
        var dim = UiKit.Shape(Root, "Dim", new BoxStyle { Fill = Palette.Ink with { A = 0.66f } }).Fill();
        Panel = kit.Panel(Root, "Panel", titleKey).Pin(AnchorPoint.Center, 0f, 0f, 0f, 0f);
        CloseButton = kit.IconButton(Panel, "Close", ButtonStyleType.Cancel, kit.Icons.Close, ButtonSizeType.Small);
        CloseButton.Element.Pin(AnchorPoint.TopRight, -18f, -26f, 60f, 60f);
        CloseButton.Object.Add(new ButtonShortcut { Action = InputActions.Back });
        Panel.Object.Add(new ViewTemplate
        {
            Config = kit.Style,
            ViewSize = size,
            ShowCloseButton = true,
            CloseButton = CloseButton.Object,
            ViewBackgroundSettings = new(new ViewBackgroundSettings.ViewBackground(BackgroundType.Black, dim.Object)),
        });
        _opener = Root.Object.Add(new DialogOpener { Animator = Panel.Object.Add<UiAnimator>().With(WindowAnimations.PopIn()) });
    }

    /// <summary>Covers the screen.</summary>
    public Element Root { get; }

    public Element Panel { get; }

    public Button CloseButton { get; }

    /// <summary>Where keys and gamepad start.</summary>
    public void FocusFirst(Control control) => _opener.FirstFocus = control;
}
