using System.Numerics;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.Counters;

namespace Skyline.Content.Ui.Hud.Combat;

/// <summary>The combo meter and the chain counter at the screen's right edge.</summary>
public static class ComboWindows
{
    private const int LongestChain = 8;

    public static WindowList Create(UiKit kit) => new() { Popups = [(PopupLayer.Hud, Meter(kit))] };

    /// <summary>The pips and the multiplier of a chained attack, 300 by 120.</summary>
    public static HitsDamageView HitsDamage(UiKit kit, Element parent)
    {
        var root = UiKit.Node(parent, "HitsDamage");
        root.SizeDelta = new Vector2(300f, 120f);
        var label = kit.Text(root, "Multiplier", TextRole.Number);
        label.Size = 52f;
        label.Outline = 5f;
        label.Color = Palette.Sun;
        label.Alignment = AnchorPoint.Right;
        label.Element.Pin(AnchorPoint.TopRight, 0f, 0f, 200f, 66f);
        var row = UiKit.Stack(root, "Pips", isColumn: false, 12f).Pin(AnchorPoint.BottomRight, 0f, 14f, 300f, 28f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Right;
        return root.Object.Add(new HitsDamageView
        {
            CanvasGroup = root.Object.Add<ElementGroup>(),
            DamageMultiplierLabel = new PulsingLabel(label) { ScaleDelay = 0.05f },
            Pips = Pips.Create(row, LongestChain, new Vector2(24f, 28f)),
        });
    }

    private static Template<ComboMeterPopupView> Meter(UiKit kit) => UiKit.Popup("ComboMeter", root =>
    {
        var place = UiKit.Node(root, "Place").Pin(AnchorPoint.Right, 56f, 190f, 300f, 240f);
        root.Object.Add<FighterFade>().Add(place);
        var meter = UiKit.Node(place, "Meter").Fill();
        place.Object.Add(new HudPlate(isForFights: true));
        meter.Object.LocalRotation = Maths.Euler(0f, 0f, 5f);
        var count = Line(kit.Text(meter, "Count", TextRole.Title), 110f, 9f, new Vector2(1f, 0.2f), -8f);
        var hits = Line(kit.Phrase(meter, "Hits", TextRole.Title, key: null), 38f, 5f, AnchorPoint.TopRight, -12f);
        var quality = Line(kit.Phrase(meter, "Quality", TextRole.Title, key: null), 52f, 6f, AnchorPoint.TopRight, -58f);
        return new ComboMeterPopupView
        {
            ViewCanvasGroup = root.Object.Add<ElementGroup>(),
            ComboMeterView = meter.Object.Add(new ComboMeterView
            {
                Settings = MeterSettings(),
                Root = meter.Object,
                CanvasGroup = meter.Object.Add<ElementGroup>(),
                HitCountText = count,
                HitsTextValue = hits.Object.Require<LocalizedCanvasTextController>(),
                QualityTextValue = quality.Object.Require<LocalizedCanvasTextController>(),
            }),
        };
    });

    /// <summary>The pivots let the number grow upward and the words downward, so that they never meet.</summary>
    private static Label Line(Label label, float size, float outline, Vector2 pivot, float y)
    {
        label.Size = size;
        label.Outline = outline;
        label.Alignment = AnchorPoint.Right;
        label.IsWrapped = false;
        label.Element.Pin(AnchorPoint.Right, 0f, y, 560f, size * 1.2f).Pivot = pivot;
        return label;
    }

    private static ComboMeterSettings MeterSettings() => new()
    {
        DelayBeforeCompleteState = 3f,
        CompleteStateDuration = 1.2f,
        ValueColors = [new(0, Palette.Paper), new(4, Palette.Teal), new(9, Palette.Sun), new(19, Palette.SunDeep), new(34, Palette.Coral)],
        Qualities = [new(4, "combo.nice"), new(9, "combo.great"), new(19, "combo.wild"), new(34, "combo.unstoppable")],
        CountLabelSettings = new(76f, 124f, 1.4f),
        HitsLabelSettings = new(30f, 38f, 0.25f),
        QualityLabelSettings = new(44f, 56f, 0.4f),
        IncreaseCurve = Curve.Smooth((0f, 1.55f), (0.55f, 0.94f), (1f, 1f)),
        IncreaseColorCurve = Curve.Linear((0f, 1f), (1f, 0f)),
        IncreaseDuration = 0.2f,
        DecreaseCurve = Curve.Linear((0f, 1f), (1f, 0.8f)),
        DecreaseDuration = 1f,
        BlinksCount = 4f,
        BlinkStrength = 4f,

        // The meter is in view already, and an appearance would start by taking it away.
        CompleteCurve = Curve.Constant(1f),
        CompleteDuration = 0f,
    };
}
