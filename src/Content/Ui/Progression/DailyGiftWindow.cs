using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Layout;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Gifts;
using Skyline.Services.Badges;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Gifts;
using Skyline.Ui.Links;

namespace Skyline.Content.Ui.Progression;

/// <summary>The daily gift: its popup, and its button on the battle screen.</summary>
internal static class DailyGiftWindow
{
    public static DailyGiftSettings CreateSettings() =>
        new(new ContentItem(new ResourceContent(new Cash(400)), Rarity.Rare, false), TimeSpan.FromHours(20));

    public static Template<PremiumSubscriptionDailyRewardView> Create(UiKit kit) => UiKit.Popup("DailyGift", root =>
    {
        root.Object.Add<EarlyPressGuard>();
        var dialog = new Dialog(kit, root, "gift.title", ViewSizeType.Medium);
        RewardWidgets.Rays(kit, dialog.Panel, 420f, Palette.Sky with { A = 0.3f }).AnchoredPosition = new Vector2(0f, 60f);
        var waiting = UiKit.Node(dialog.Panel, "Waiting").At(0f, -190f, 600f, 100f);
        kit.Line(waiting, "Next", TextRole.Note, "gift.next").At(0f, 32f, 600f, 30f);
        var links = UiKit.Stack(dialog.Root, "Links", isColumn: false, 24f).At(0f, -350f, 1400f, 60f);
        links.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        links.Object.Add(new PrivacyButtons { Privacy = [AddLink("settings.privacy")], Terms = [AddLink("gift.terms")] });
        return new PremiumSubscriptionDailyRewardView
        {
            RewardsRoot = UiKit.Node(dialog.Panel, "Rewards").At(0f, 60f, 250f, 250f).Object,
            Timer = kit.Number(waiting, "Timer", 52f).At(0f, -16f, 400f, 60f),
            TimerRoot = waiting.Object,
            CloseButton = dialog.CloseButton,
            CollectButton = kit.Button(dialog.Panel, "Collect", ButtonStyleType.Claim, "progression.collect").At(0f, -190f, 380f, 80f),
        };

        Button AddLink(string key) => kit.Button(links, key, ButtonStyleType.Neutral, key, size: ButtonSizeType.Small);
    });

    public static Template<PremiumSubscriptionDailyRewardItemView> CreateItem(UiKit kit) => UiKit.Template("Daily gift item", root =>
        new PremiumSubscriptionDailyRewardItemView
        {
            ViewCanvasGroup = ProgressionWidgets.Group(root),
            ContentItemView = RewardWidgets.ContentItem(kit, root, 250f),
        });

    public static MainScreenSubscriptionRewardView AddButton(UiKit kit, Element menu)
    {
        var slot = UiKit.Node(menu, "Gift slot");
        slot.SizeDelta = new Vector2(60f);
        var button = kit.IconButton(slot, "Gift", ButtonStyleType.Neutral, kit.Icons.Rewards.Gift, ButtonSizeType.Small);
        button.Object.FindDescendant("Icon")!.Require<Element>().Fill(7f);
        var ready = UiKit.Node(slot, "Ready").Fill();
        RewardWidgets.Badge(kit, ready, VisualNotificationsList.SubscriptionDailyRewardUpdate);
        return slot.Object.Add(new MainScreenSubscriptionRewardView
        {
            ViewCanvasGroup = ProgressionWidgets.Group(button.Element),
            Button = button,
            CollectRoot = ready.Object,
            Timer = kit.Number(slot, "Timer", 22f).At(0f, -50f, 84f, 28f),
        });
    }
}
