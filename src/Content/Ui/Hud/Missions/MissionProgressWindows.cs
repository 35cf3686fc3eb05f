using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Ui.Hud.Counters;
using Skyline.Ui.Hud.Missions;

namespace Skyline.Content.Ui.Hud.Missions;

/// <summary>The timer, the task counter, the defended unit and the wave banner, at the top of the screen.</summary>
public static class MissionProgressWindows
{
    private const int MostTasks = 12;

    private static readonly BoxStyle Plate = new()
    {
        Fill = Palette.Dusk with { A = 0.92f },
        FillEnd = Palette.Night with { A = 0.92f },
        Radius = 10f,
        Slant = 0.16f,
        Outline = 4f,
        OutlineColor = Palette.Ink,
    };

    public static WindowList Create(UiKit kit) => new()
    {
        Popups =
        [
            (PopupLayer.Hud, Timer(kit)), (PopupLayer.Hud, Delivery(kit)), (PopupLayer.Hud, Defend(kit)),
            (PopupLayer.Hud, NextWave(kit)),
        ],
    };

    private static Template<TimerPopupView> Timer(UiKit kit) => UiKit.Popup("Timer", root =>
    {
        var plate = AddPlate(root, 14f, new Vector2(250f, 60f));
        UiKit.Icon(plate, "Icon", kit.Icons.Stopwatch, Palette.Sun).Element.Pin(AnchorPoint.Left, 18f, 0f, 38f, 38f);
        var label = kit.Text(plate, "Seconds", TextRole.Number);
        label.Size = 46f;
        label.Alignment = AnchorPoint.Center;
        label.IsWrapped = false;
        label.Element.Fill(new Margins(58f, 0f, 14f, 0f));
        var box = plate.Object.Require<Box>();
        var urgent = new UiClip("Urgent", 1f)
            .Scale(Curve.Smooth((0f, 1.6f), (0.25f, 1.15f))).Add("", Curve.Linear((0f, 1f), (1f, 0.6f)), Redden).Event(0f, Sounds.ClockTick);
        var over = new UiClip("Over", 0.4f).Scale(Curve.Smooth((0f, 1.8f), (0.3f, 1.15f))).Add("", Curve.Constant(1f), Redden);

        // The next countdown begins as calmly as the first.
        AutoPlay.Add(plate, new UiClip("Calm", 0f).Add("", Curve.Constant(0f), Redden));
        var animator = label.Object.Add(new UiAnimator { IsUnscaled = false }).With(urgent, over);
        label.Object.Add<ClipSounds>();
        return new TimerPopupView
        {
            TimerLabel = label,
            TimerAnimation = animator,
            Below10AnimationName = urgent.Name,
            Below0AnimationName = over.Name,
        };

        void Redden(Element element, float red) => box.Style = Plate with
        {
            Fill = Color.Lerp(Plate.Fill, Palette.Coral, red),
            FillEnd = Color.Lerp(Plate.FillEnd ?? Plate.Fill, Palette.CoralDeep, red),
        };
    });

    private static Template<DeliveryProgressView> Delivery(UiKit kit) => UiKit.Popup("DeliveryProgress", root =>
    {
        var row = UiKit.Stack(root, "Tasks", isColumn: false, 14f).Pin(AnchorPoint.Top, 0f, 84f, 760f, 40f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        var pips = Pips.Create(row, MostTasks, new Vector2(34f, 20f));
        var label = kit.Text(row, "Count", TextRole.Number);
        label.Outline = 5f;
        label.IsWrapped = false;
        row.Object.Add(new HudPlate());
        return new DeliveryProgressView
        {
            CanvasGroup = row.Object.Add<ElementGroup>(),
            Pips = pips,
            DeliveryProgressLabel = new PulsingLabel(label) { ScaleDelay = 0.1f },
        };
    });

    private static Template<DefendObjectMissionPopupView> Defend(UiKit kit) => UiKit.Popup("DefendObject", root =>
    {
        var plate = AddPlate(root, 14f, new Vector2(520f, 108f));
        var portrait = UiKit.Icon(plate, "Portrait", null);
        portrait.Element.Pin(AnchorPoint.Left, 20f, 0f, 84f, 84f);
        var column = UiKit.Stack(plate, "Texts", isColumn: true, 7f).Fill(new Margins(120f, 6f, 28f, 6f));
        var name = Line(TextRole.Heading);
        var health = kit.ProgressBar(column, "Health", Palette.Lime, Palette.LimeDeep);
        health.Element.SizeDelta = new Vector2(0f, 20f);
        return new DefendObjectMissionPopupView
        {
            RootPopup = plate.Object,
            Portrait = portrait,
            UnitNameLabel = name,
            HealthSlider = health,
            ProgressLabel = Line(TextRole.Body),
        };

        LocalizedCanvasTextController Line(TextRole role)
        {
            var label = kit.Phrase(column, $"{role}", role, key: null);
            label.IsWrapped = false;
            label.ShrinksToFit = true;
            return label.Object.Require<LocalizedCanvasTextController>();
        }
    });

    private static Template<NextWavePopupView> NextWave(UiKit kit) => UiKit.Popup("NextWave", root =>
    {
        var plate = AddPlate(root, 136f, new Vector2(560f, 84f));
        var label = kit.Phrase(plate, "Text", TextRole.Heading, "wave.next");
        label.Alignment = AnchorPoint.Center;
        label.IsWrapped = false;
        label.Element.Fill();
        AutoPlay.Add(plate, WindowAnimations.PopIn());
        return new NextWavePopupView();
    });

    private static Element AddPlate(Element root, float top, Vector2 size)
    {
        var plate = UiKit.Shape(root, "Plate", Plate).Pin(AnchorPoint.Top, 0f, top, size.X, size.Y);
        plate.Object.Add(new ElementGroup { BlocksInput = false });
        plate.Object.Add(new HudPlate());
        return plate;
    }
}
