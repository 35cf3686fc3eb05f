using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Rewards.SkillChoice;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The mission's cash on one card, and a card for each offered skill.</summary>
internal static class SkillChoiceWindow
{
    private const float CardHeight = 640f;

    public static Template<LevelRewardsSkillsView> Create(UiKit kit) => UiKit.Popup("LevelRewardsSkills", root =>
    {
        var background = ResultWidgets.Background(kit, root, opacity: 1f);
        var board = UiKit.ContentArea(root);
        var row = UiKit.Stack(board, "Cards", isColumn: false, 70f).Pin(AnchorPoint.Center, 0f, -40f, 1820f, CardHeight);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        AutoPlay.Add(row, WindowAnimations.PopIn());

        var card = kit.Panel(row, "Reward", "results.reward", Palette.SunDeep);
        card.SizeDelta = new Vector2(480f, CardHeight);
        var pile = UiKit.Node(card, "Pile").Pin(AnchorPoint.Center, 0f, 130f, 240f, 240f);
        RewardWidgets.Rays(kit, pile, 340f, Palette.Sky with { A = 0.3f });
        UiKit.Icon(pile, "Coins", kit.Icons.Rewards.ManyCoins).Element.Fill();
        var amount = RewardWidgets.Centered(kit.Text(card, "Amount", TextRole.Display));
        amount.Element.Pin(AnchorPoint.Center, 0f, -90f, 440f, 130f);
        var bonus = UiKit.Node(card, "Bonus").Pin(AnchorPoint.Bottom, 0f, 36f, 420f, 80f);
        var (watch, busy) = RewardWidgets.WatchButton(kit, bonus);
        watch.Element.Pin(AnchorPoint.Center, 0f, 0f, 420f, 80f);
        return new LevelRewardsSkillsView
        {
            BackgroundView = background, Header = ResultWidgets.Header(kit, board), Cash = ResultWidgets.Income(kit, board),
            CloseButton = ResultWidgets.ContinueButton(kit, board),
            ContentParent = UiKit.Stack(row, "Skills", isColumn: false, 36f).Object,
            MissionReward = amount, MissionRewardRoot = pile, BonusCashRoot = bonus,
            WatchAdButton = watch, WatchAdProcessingButton = busy,
            CashMultiplierLabel = kit.Text(watch.Element, "Multiplier", TextRole.Number),
        };
    });

    public static Template<LevelRewardsSkillView> CreateCard(UiKit kit) => UiKit.Template("LevelRewardsSkill", root =>
    {
        root.SizeDelta = new Vector2(540f, CardHeight);
        var card = kit.Panel(root, "Card", "results.skill", Palette.Violet).Fill();
        var title = card.Object.FindDescendant("Title")!.Require<LocalizedCanvasTextController>();
        title.FraseText!.Size = 32f;
        var preview = RewardWidgets.SkillPreview(kit, card);
        preview.Object.Require<Element>().Pin(AnchorPoint.Top, 0f, 50f, 480f, 360f);
        var description = kit.Phrase(card, "Description", TextRole.Body, null);
        description.Alignment = AnchorPoint.Center;
        description.ShrinksToFit = true;
        description.Element.Pin(AnchorPoint.Bottom, 0f, 128f, 480f, 96f);

        var buy = kit.Button(card, "Buy", ButtonStyleType.Claim, "results.learn");
        buy.Element.Pin(AnchorPoint.Bottom, 0f, 36f, 470f, 80f);
        var price = RewardWidgets.IconAndNumber(kit, buy.Element, "Price", 48f, out _);
        var (watch, busy) = RewardWidgets.WatchButton(kit, card, "results.learn.watch");
        watch.Element.Pin(AnchorPoint.Bottom, 0f, 36f, 470f, 80f);
        var learned = RewardWidgets.Centered(kit.Phrase(card, "Learned", TextRole.Title, "results.learned"));
        learned.Color = Palette.Lime;
        learned.Object.IsActive = false;
        AutoPlay.Add(learned.Element.Pin(AnchorPoint.Center, 0f, -244f, 470f, 80f), ResultWidgets.Reveal(RewardSounds.Reveal));
        return new LevelRewardsSkillView
        {
            Title = title,
            Preview = preview, Description = description.Object.Require<LocalizedCanvasTextController>(), UnlockButton = buy,
            PriceLabel = price, WatchAdButton = watch, WatchAdProcessingButton = busy, PurchasedRoot = learned.Object,
        };
    });
}
