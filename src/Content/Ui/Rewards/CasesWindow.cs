using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Rewards.Cases;

namespace Skyline.Content.Ui.Rewards;

/// <summary>A row of cases to pick from, under the best prize that one of them holds.</summary>
internal static class CasesWindow
{
    public static Template<LevelRewardsCasesView> Create(UiKit kit) => UiKit.Popup("LevelRewardsCases", root =>
    {
        var background = ResultWidgets.Background(kit, root, opacity: 1f);
        var board = UiKit.ContentArea(root);
        var prize = UiKit.Stack(board, "Best prize", isColumn: false, 24f).Pin(AnchorPoint.Top, 0f, 246f, 1600f, 70f);
        prize.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        var title = kit.Phrase(prize, "Text", TextRole.Title, key: null);
        title.IsWrapped = false;
        var best = RewardWidgets.IconAndNumber(kit, prize, "Amount", 68f, out _);
        var row = UiKit.Stack(board, "Cases", isColumn: false, 44f).Pin(AnchorPoint.Center, 0f, -70f, 1820f, 480f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        AutoPlay.Add(row, WindowAnimations.PopIn());
        return new LevelRewardsCasesView
        {
            BackgroundView = background, Header = ResultWidgets.Header(kit, board), Cash = ResultWidgets.Income(kit, board),
            CloseButton = ResultWidgets.ContinueButton(kit, board), BestRewardValue = best, Content = row.Object,
            Title = title.Object.Require<LocalizedCanvasTextController>(), CaseFrase = "cases.best", ChestFrase = "cases.best.chest",
        };
    });

    public static Template<LevelRewardsCaseView> CreateCase(UiKit kit) => UiKit.Template("LevelRewardsCase", root =>
    {
        root.SizeDelta = new Vector2(400f, 480f);
        var icons = kit.Icons.Rewards;
        var closed = UiKit.Node(root, "Closed").Fill();
        CardStyle.Apply(closed.Object.Add(new ControlAppearance { Box = closed.Object.Add<Box>() }), Palette.Sky);
        var picture = UiKit.Node(closed, "Picture").Pin(AnchorPoint.Center, 0f, 60f, 290f, 290f);
        AutoPlay.Add(picture, new UiClip("Rattle", 1.8f) { Loops = true }
            .Rotation(Curve.Smooth((0f, 0f), (1.2f, 0f), (1.32f, 5f), (1.44f, -5f), (1.56f, 3f), (1.7f, 0f))));
        var free = Price(kit, closed, "cases.free", Palette.Lime);
        var watch = Price(kit, closed, "reward.watch", Palette.Teal);
        var busy = Price(kit, closed, "ADIsLoading", Palette.Mist);
        var ads = UiKit.Node(closed, "Ads").Fill().Object;
        watch.SetParent(ads, keepWorld: false);
        busy.SetParent(ads, keepWorld: false);

        var opened = UiKit.Node(root, "Opened").Fill();
        opened.Object.IsActive = false;
        AutoPlay.Add(opened, ResultWidgets.Reveal(RewardSounds.Reveal));
        var pile = UiKit.Node(opened, "Pile").Pin(AnchorPoint.Center, 0f, 60f, 240f, 240f);
        RewardWidgets.Rays(kit, pile, 460f, Palette.Sky with { A = 0.45f });
        var coins = UiKit.Icon(pile, "Coins", null);
        coins.Element.Fill();
        var amount = RewardWidgets.Centered(kit.Text(opened, "Amount", TextRole.Display));
        amount.Element.Pin(AnchorPoint.Bottom, 0f, 10f, 400f, 130f);
        var open = closed.Object.Add<Button>();
        KeyCap.AddAnswer(kit, open);
        return new LevelRewardsCaseView
        {
            OpenButton = open, NotCollectedRoot = closed.Object, CollectedRoot = opened.Object,
            GenericCaseIcon = UiKit.Icon(picture, "Case", icons.Case).Element.Fill().Object,
            BossCaseIcon = UiKit.Icon(picture, "Boss case", icons.GoldenChest).Element.Fill().Object,
            FreeRoot = free, AdsRoot = ads,
            WatchAdProcessingButton = ads.Add(new ProcessingButtonView { ButtonContentRoot = watch, ProcessingRoot = busy }),
            CountableRewardIcon = coins, RewardSprites = (kit.Icons.Cash, icons.SomeCoins, icons.ManyCoins), RewardCountLabel = amount,
        };
    });

    private static SceneObject Price(UiKit kit, Element card, string key, Color color)
    {
        var label = RewardWidgets.Centered(kit.Phrase(card, key, TextRole.Title, key));
        label.Color = color;
        return label.Element.Pin(AnchorPoint.Bottom, 0f, 40f, 360f, 70f).Object;
    }
}
