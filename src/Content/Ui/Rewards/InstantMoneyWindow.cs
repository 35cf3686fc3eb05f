using System.Numerics;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Rewards.InstantMoney;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The alarm clock at the left edge of the HUD.</summary>
internal static class InstantMoneyWindow
{
    private const float RingDuration = 1.2f;
    private const float RingPause = 0.7f;

    /// <summary>Of its size for the free pointer.</summary>
    private const float ScaleInPlay = 0.75f;

    public static Template<InstantMoneyView> Create(UiKit kit) => UiKit.Popup("InstantMoney", root =>
    {
        // Between the hero-sense button's caption and the radio, above the legend.
        var place = UiKit.Node(root, "Place").Pin(AnchorPoint.BottomLeft, 250f, 92f, 354f, 120f);
        var offer = UiKit.Node(place, "Offer").Fill();
        offer.Object.Add(new HudPlate());
        offer.Object.IsActive = false;
        AutoPlay.Add(UiKit.Node(offer, "Sound"), new UiClip("Ring", 0.1f).Event(0f, RewardSounds.Alarm));
        var icons = kit.Icons.Rewards;
        var clock = UiKit.Node(offer, "Clock").Pin(AnchorPoint.Left, 0f, 0f, 170f, 170f);
        clock.Object.LocalScale = new Vector3(0.7f);
        UiKit.Icon(clock, "Inner", icons.Vibration).Element.Fill(-14f);
        UiKit.Icon(clock, "Outer", icons.Vibration).Element.Fill(-34f);
        UiKit.Icon(clock, "Body", icons.AlarmClock).Element.Fill();
        var circle = UiKit.Icon(clock, "Circle", icons.Disc);
        circle.FillMethod = FillMethod.Radial;
        circle.Element.Pin(AnchorPoint.Center, 0f, -7f, 116f, 116f);
        UiKit.Icon(clock, "Coin", kit.Icons.Cash).Element.Pin(AnchorPoint.Center, 0f, 14f, 54f, 54f);
        var amount = RewardWidgets.Centered(kit.Text(clock, "Amount", TextRole.Number));
        amount.Element.Pin(AnchorPoint.Center, 0f, -30f, 130f, 48f);
        AutoPlay.Add(clock, CreateRinging()).IsUnscaled = false;

        var (watch, busy) = RewardWidgets.WatchButton(kit, offer, size: ButtonSizeType.Small);
        watch.Element.Pin(AnchorPoint.Right, 0f, 0f, 230f, 60f);
        KeyCap.AddShortcut(kit, watch, InputActions.Use, isFallback: true);
        var key = watch.Object.GetInChildren<KeyCap>()!;
        place.Object.Add(new PlaySize
        {
            Arrange = openness =>
            {
                var scale = Maths.Lerp(ScaleInPlay, 1f, openness);
                place.Object.LocalScale = new Vector3(scale);
                key.Counter(scale);
            },
        });
        return new InstantMoneyView
        {
            AlarmClockFadeGroup = offer.Object.Add<ElementGroup>(), AlarmClockCircle = circle, CashAmount = amount,
            StartClockCircleColor = Palette.LimeDeep, EndClockCircleColor = Palette.CoralDeep,
            WatchButton = watch, WatchAdProcessingButton = busy,
        };
    });

    private static UiClip CreateRinging()
    {
        var time = Curve.Linear((0f, 0f), (RingDuration + RingPause, RingDuration + RingPause));
        return new UiClip("Ringing", RingDuration + RingPause) { Loops = true }
            .Rotation(Curve.Smooth(
                [.. Enumerable.Range(0, 12).Select(static i => (i * RingDuration / 11f, i is 0 or 11 ? 0f : i % 2 * 14f - 7f))]))
            .Add("Inner", time, static (mark, now) => Blink(mark, now, firstBeat: 0))
            .Add("Outer", time, static (mark, now) => Blink(mark, now, firstBeat: 1));
    }

    /// <summary>A mark shows for two of every four beats of 0.1 s.</summary>
    private static void Blink(Element mark, float time, int firstBeat) =>
        mark.Object.IsActive = time < RingDuration && (int)(time * 10f) % 4 - firstBeat is 0 or 1;
}
