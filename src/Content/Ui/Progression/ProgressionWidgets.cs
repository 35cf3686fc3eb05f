using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Rewards;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Progression;
using Skyline.Utilities.Tweens;

namespace Skyline.Content.Ui.Progression;

/// <summary>The pieces that the progression windows have in common.</summary>
internal static class ProgressionWidgets
{
    /// <summary>Centres a box of some size at an offset from its parent's middle.</summary>
    public static T At<T>(this T part, float x, float y, float width, float height)
        where T : Component
    {
        part.Object.Require<Element>().Pin(AnchorPoint.Center, x, y, width, height);
        return part;
    }

    /// <summary>A centred phrase that shrinks to fit; with a null key, its view sets the phrase.</summary>
    public static LocalizedCanvasTextController Line(this UiKit kit, Element parent, string name, TextRole role, string? key = null) =>
        RewardWidgets.Centered(kit.Phrase(parent, name, role, key)).Object.Require<LocalizedCanvasTextController>();

    /// <inheritdoc cref="Line"/>
    public static LocalizedCanvasTextController Paragraph(this UiKit kit, Element parent, string name, string? key = null, float size = 30f)
    {
        var text = kit.Line(parent, name, TextRole.Body, key);
        text.FraseText!.IsWrapped = true;
        text.FraseText.Size = size;
        return text;
    }

    public static Label Number(this UiKit kit, Element parent, string name, float size)
    {
        var label = RewardWidgets.Centered(kit.Text(parent, name, TextRole.Number));
        label.Size = size;
        label.IsUpperCase = false;
        return label;
    }

    /// <summary>A nine-sliced image that fills its parent.</summary>
    public static Image Plate(Element parent, string name, float inset = 0f)
    {
        var image = UiKit.Icon(parent, name, null);
        image.IsSliced = true;
        image.Element.Fill(inset);
        return image;
    }

    public static ElementGroup Group(Element element) => element.Object.Add<ElementGroup>();

    public static ExperienceBar Bar(UiKit kit, Element parent)
    {
        var slider = kit.ProgressBar(parent, "Bar", Palette.Teal, Palette.TealDeep);
        slider.Element.Fill();
        var fill = slider.Bar!.Object.Require<Box>();
        fill.Style = fill.Style with { FillAngle = 90f, BorderColor = Palette.Paper with { A = 0.5f } };
        return new ExperienceBar(slider, fill.Object.Parent!.Require<Box>(), fill);
    }

    /// <summary>A streak of light that waits outside its parent's left edge.</summary>
    public static Element Shine(Element parent, float height)
    {
        var mask = UiKit.Node(parent, "Shine mask").Fill(6f);
        mask.Object.Add<ClipMask>();
        mask.Object.Add(new LayoutHint { IsIgnored = true });
        var streak = UiKit.Shape(mask, "Shine", new BoxStyle { Fill = Palette.Paper with { A = 0.16f }, Slant = 0.2f });
        streak.Object.Require<Box>().IsHitTestable = false;
        return streak.Pin(AnchorPoint.Left, -170f, 0f, 44f, height);
    }

    public static MoveAnimationConfig Sweep(float width, int loops) =>
        new() { EndPosition = new Vector3(width + 200f, 0f, 0f), DurationToEndPosition = 0.55f, EndDelay = 1.6f, Loop = loops };

    public static FadingTip Tip(UiKit kit, Element parent, string key)
    {
        var tip = UiKit.Shape(parent, "Tip", new BoxStyle { Fill = Palette.Ink, Radius = 12f, Border = 2f, BorderColor = Palette.Sun });
        kit.Paragraph(tip, "Text", key, size: 23f).FraseText!.Element.Fill(8f);
        return tip.Object.Add(new FadingTip
        {
            Group = tip.Object.Add(new ElementGroup { Opacity = 0f, BlocksInput = false }),
            Config = new FadeAnimationConfig { EndFadeValue = 1f, FadeDuration = 0.15f, MiddleDelay = 2f, Loop = 1 },
        });
    }

    /// <summary>The page of an announcement: a backdrop, a headline, and a content area that slides in to a fanfare.</summary>
    public static (Element Board, LocalizedCanvasTextController Headline) Page(UiKit kit, Element root, string? headlineKey)
    {
        root.Object.Add<EarlyPressGuard>();
        UiKit.Backdrop(root);
        var board = UiKit.ContentArea(root);
        AutoPlay.Add(board, WindowAnimations.SlideIn().Event(0f, RewardSounds.Fanfare));
        return (board, kit.Line(board, "Headline", TextRole.Display, headlineKey).At(0f, 430f, 1500f, 130f));
    }

    /// <summary>The way on, at the bottom right; it takes the focus whenever it is shown.</summary>
    public static Button MainButton(UiKit kit, Element board, string key)
    {
        var button = kit.Button(board, "Main", ButtonStyleType.CTA, key);
        button.Element.Pin(AnchorPoint.BottomRight, 72f, 64f, 400f, 80f);
        button.Object.Add<FocusWhenShown>();
        KeyCap.AddAnswer(kit, button);
        // The window's close button, if it shows one, takes the key first.
        button.Object.Add(new ButtonShortcut { Action = InputActions.Back, IsFallback = true });
        return button;
    }
}
