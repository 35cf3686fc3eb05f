using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Rewards.Daily;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The day's rewards as steps on a line.</summary>
internal static class DailyRewardsWindow
{
    public static Template<DailyRewardsView> Create(UiKit kit) => UiKit.Popup("DailyRewards", root =>
    {
        var dialog = new Dialog(kit, root, "daily.title", ViewSizeType.Large);
        dialog.CloseButton.Object.Add<DefaultFocus>();
        var panel = dialog.Panel;

        // Below the cash counter, which would cover the close button.
        panel.AnchoredPosition = new Vector2(0f, -50f);
        UiKit.Icon(panel, "Gift", kit.Icons.Rewards.Gift).Element.Pin(AnchorPoint.Top, 0f, 50f, 190f, 190f);
        RewardWidgets.Centered(kit.Phrase(panel, "Text", TextRole.Heading, "daily.text"))
            .Element.Pin(AnchorPoint.Top, 0f, 256f, 1300f, 44f);
        var line = UiKit.Node(panel, "Line").Fill().Object.Add(new Polyline { Thickness = 12f, Color = Palette.Steel });
        var steps = UiKit.Stack(panel, "Steps", isColumn: false, 20f).Pin(AnchorPoint.Bottom, 0f, 150f, 1340f, 320f);
        steps.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        var timer = RewardWidgets.Centered(kit.Text(panel, "Timer", TextRole.Body));
        timer.Element.Pin(AnchorPoint.Bottom, 0f, 56f, 1300f, 40f);
        return new DailyRewardsView
        {
            RewardsRoot = steps.Object, Line = line, CloseButton = dialog.CloseButton,
            Timer = new UpdatableText(timer) { Frase = kit.FindPhrase("daily.next") },
        };
    });

    public static Template<DailyRewardsItemView> CreateStep(UiKit kit) => UiKit.Template("DailyRewardsItem", root =>
    {
        root.SizeDelta = new Vector2(240f, 320f);
        var reward = RewardWidgets.ContentItem(kit, root, 210f);
        reward.Object.Require<Element>().Pin(AnchorPoint.Top, 0f, 0f, 210f, 210f);
        var spot = UiKit.Node(root, "Spot").Pin(AnchorPoint.Bottom, 0f, 10f, 240f, 60f);
        var (claim, busy) = RewardWidgets.WatchButton(kit, spot, size: ButtonSizeType.Small);
        claim.Element.Pin(AnchorPoint.Center, 0f, 0f, 240f, 60f).Object.IsActive = false;
        claim.Object.Add<DefaultFocus>();
        return new DailyRewardsItemView
        {
            ContentItemView = reward, RewardGroup = reward.Object.Add<ElementGroup>(), ButtonRoot = spot,
            ClaimButton = claim, WatchAdProcessingButton = busy, CurrentStepObject = claim.Object,
            CompletedStepObject = Marker(spot, kit.Icons.Check, Palette.LimeDeep),
            LockedStepObject = Marker(spot, kit.Icons.Lock, Palette.Slate),
        };
    });

    private static SceneObject Marker(Element spot, Sprite icon, Color color)
    {
        var disc = UiKit.Shape(spot, "Marker", new BoxStyle { Fill = color, Radius = 30f, Outline = 4f, OutlineColor = Palette.Ink });
        UiKit.Icon(disc.Pin(AnchorPoint.Center, 0f, 0f, 60f, 60f), "Icon", icon, Palette.Paper).Element.Fill(14f);
        return disc.Object;
    }
}
