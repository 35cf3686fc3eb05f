using System.Numerics;
using Skyline.Content.Ui.Hud.Bars;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Localization;
using Skyline.Ui.Cutscenes;
using Skyline.Ui.Hud.Vignette;

namespace Skyline.Content.Ui.Cutscenes;

/// <summary>The letterbox of cutscenes, and the vignette.</summary>
public static class CutsceneWindows
{
    private const float BarHeight = 132f;

    public static WindowList Create(UiKit kit) => new()
    {
        Popups = [(PopupLayer.Vignette, Vignette()), (PopupLayer.Vignette, Letterbox(kit))],
    };

    private static Template<VignettePopupView> Vignette() => UiKit.Popup("Vignette", static root =>
    {
        var image = UiKit.Icon(root, "Image", HealthBarWindows.Vignette());
        image.KeepsAspect = false;
        image.Element.Fill();
        return new VignettePopupView { Image = image };
    });

    private static Template<CutscenePopupView> Letterbox(UiKit kit) => UiKit.Popup("Cutscene", popup =>
    {
        var root = HiddenWhilePaused.AddTo(popup);
        AddBar(root, AnchorPoint.Top, BarHeight * 0.7f);
        var bar = AddBar(root, AnchorPoint.Bottom, BarHeight);

        var speaker = kit.Phrase(bar, "Speaker", TextRole.Heading, key: null);
        speaker.Size = 26f;
        speaker.Color = Palette.Sun;
        speaker.Alignment = AnchorPoint.Center;
        speaker.IsWrapped = false;
        speaker.Element.Pin(AnchorPoint.Top, 0f, 10f, 1200f, 34f);

        var line = kit.Phrase(bar, "Line", TextRole.Body, key: null);
        line.Size = 38f;
        line.Color = Palette.Paper;
        line.Alignment = AnchorPoint.Center;
        line.ShrinksToFit = true;
        line.Element.Pin(AnchorPoint.Top, 0f, 44f, 1400f, 62f);

        var title = kit.Phrase(root, "Title", TextRole.Display, key: null);
        title.Size = 92f;
        title.Outline = 9f;
        title.Color = Palette.Sun;
        title.Alignment = AnchorPoint.Center;
        title.Element.Pin(AnchorPoint.Bottom, 0f, BarHeight + 30f, 1400f, 220f).Pivot = AnchorPoint.Bottom;
        AutoPlay.Add(title.Element, WindowAnimations.PopIn());
        return new CutscenePopupView
        {
            SpeakerText = speaker.Object.Require<LocalizedCanvasTextController>(),
            LineText = line.Object.Require<LocalizedCanvasTextController>(),
            TitleText = title.Object.Require<LocalizedCanvasTextController>(),
        };
    });

    /// <summary>Wider than any screen.</summary>
    private static Element AddBar(Element root, Vector2 edge, float height) =>
        UiKit.Shape(root, "Bar", new BoxStyle { Fill = Palette.Ink }).Pin(edge, 0f, 0f, 8000f, height);
}
