using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Missions.Chases;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Shapes;
using Skyline.Ui.Hud.QuickTimeEvents;

namespace Skyline.Content.Ui.Hud.Missions;

/// <summary>The round buttons of quick-time events.</summary>
public static class QuickTimeWindows
{
    private const float Size = 190f;
    private const string Ring = "M50 1 A49 49 0 1 0 50 99 A49 49 0 1 0 50 1 Z M50 12 A38 38 0 1 1 50 88 A38 38 0 1 1 50 12 Z";

    public static WindowList Create(UiKit kit) => new()
    {
        Popups = [(PopupLayer.Hud, Popup())],
        Components = [Button(kit, new VectorSprite("Quick-time ring", 100f, 100f).Fill(Ring))],
    };

    private static Template<QuickTimeEventsPopupView> Popup() =>
        UiKit.Popup("QuickTimeEvents", static root => new QuickTimeEventsPopupView { ButtonsParent = root.Object });

    private static Template<QTEButtonView> Button(UiKit kit, Sprite ring) => UiKit.Template("QuickTimeButton", root =>
    {
        root.Pin(AnchorPoint.Center, 0f, 0f, Size, Size);
        var body = UiKit.Node(root, "Body").Fill();
        var wave = UiKit.Icon(body, "Wave", ring, Palette.Paper).Element.Fill();
        AutoPlay.Add(wave, new UiClip("Wave", 0.28f) { Loops = true }
            .Scale(Curve.Linear((0f, 1f), (0.28f, 1.45f))).Opacity(Curve.Linear((0f, 0.8f), (0.28f, 0f))));
        var disc = UiKit.Shape(body, "Disc", new BoxStyle
        {
            Fill = Palette.Dusk, FillEnd = Palette.Night, Radius = Size / 2f, Outline = 6f, OutlineColor = Palette.Ink,
        }).Fill();
        UiKit.Icon(body, "Track", ring, Palette.Slate).Element.Fill();
        var progress = UiKit.Icon(body, "Progress", ring, Palette.Sun);
        progress.FillMethod = FillMethod.Radial;
        progress.Fill = 0f;
        progress.Element.Fill();
        var icon = UiKit.Icon(body, "Icon", null, Palette.Mist);
        icon.Element.Pin(AnchorPoint.Top, 0f, 30f, 52f, 52f);
        var key = KeyCap.Create(kit, body);
        key.Element.Pin(AnchorPoint.Center, 0f, 0f, 36f, 36f).Shift = new Vector2(0f, -24f);
        key.Object.LocalScale = new Vector3(1.7f);
        body.Object.Add<ClipSounds>();

        var press = new UiClip("Press", 0.12f).Scale(Curve.Smooth((0f, 0.86f), (0.12f, 1f))).Event(0f, ChaseSounds.QuickTimeTap);
        var success = End("Success", Palette.Lime, ChaseSounds.QuickTimeWon).Scale(Curve.Smooth((0f, 1f), (0.1f, 1.35f), (0.35f, 1.1f)));
        var fail = End("Fail", Palette.Coral, ChaseSounds.QuickTimeLost)
            .ShiftX(Curve.Linear((0f, 0f), (0.06f, -22f), (0.16f, 18f), (0.26f, -10f), (0.35f, 0f)));
        return new QTEButtonView
        {
            RectTransform = root,
            CanvasGroup = root.Object.Add<ElementGroup>(),
            IconImage = icon,
            Glyph = key,
            ProgressImage = progress,
            TapHint = Hint(kit, root, "quickTime.tap"),
            HoldHint = Hint(kit, root, "quickTime.hold"),
            TapActiveAnimations = wave.Object,
            ClickButton = disc.Object.Add(new Button { IsFocusable = false }),
            Animator = body.Object.Add<UiAnimator>().With(press, success, fail),
            PressAnimation = press,
            SuccessAnimation = success,
            FailAnimation = fail,
        };
    });

    private static UiClip End(string name, Color color, SoundDefinition sound) => new UiClip(name, 0.35f)
        .Event(0f, sound)
        .Add("Track", Curve.Constant(1f), (track, _) => track.Object.Require<Image>().Color = color)
        .Opacity(Curve.Constant(0f), "Progress");

    private static SceneObject Hint(UiKit kit, Element root, string phrase)
    {
        var label = kit.Phrase(root, phrase, TextRole.Heading, phrase);
        label.Size = 44f;
        label.Outline = 6f;
        label.Alignment = AnchorPoint.Center;
        label.IsWrapped = false;
        label.Element.Pin(AnchorPoint.Bottom, 0f, -66f, 320f, 52f);
        return label.Object;
    }
}
