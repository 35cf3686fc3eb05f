using System.Numerics;
using Skyline.Content.Ui.Hud.Bars;
using Skyline.Content.Ui.Hud.Combat;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Progression;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Guidance.Tutorials;
using Skyline.Metagame.Core.Resources;
using Skyline.Presentation.Input;
using Skyline.Services.Badges;
using Skyline.Ui.Framework.Common.Anchors;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.Squad;
using Skyline.Ui.Tutorials;
using Skyline.Utilities.Tweens;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>The battle screen: the hero and the squad at the top left, the menu at the top right.</summary>
internal static class BattleScreenWindow
{
    private const float Margin = BattleWindows.Margin;

    /// <summary>From the top left of the screen.</summary>
    public static Vector2 PlayerBarCorner { get; } = new(Margin, 36f);

    public static Template<BattleScreenView> Create(UiKit kit) => new("BattleScreen", () =>
    {
        var tree = new SceneObject("BattleScreen") { IsActive = false };
        var root = tree.Add<Element>().Fill();

        var healthBar = BarWidgets.PlayerHealthBar(kit, root);
        var (width, height) = (BarWidgets.PlayerBarSize.X, BarWidgets.PlayerBarSize.Y);
        healthBar.Object.Require<Element>().Pin(AnchorPoint.TopLeft, PlayerBarCorner.X, PlayerBarCorner.Y, width, height);
        healthBar.Object.Add(new HudPlate());
        var squad = UiKit.Stack(root, "Squad", isColumn: true, 12f).Pin(AnchorPoint.TopLeft, Margin, 166f, SquadCard.Width, 480f);
        var hitsDamage = ComboWindows.HitsDamage(kit, root);
        hitsDamage.Object.Require<Element>().Pin(AnchorPoint.Right, Margin, 10f, 300f, 120f);

        var menu = UiKit.Stack(root, "Menu", isColumn: false, 30f).Pin(AnchorPoint.TopRight, Margin, Margin, 560f, 60f);
        menu.Object.Require<StackLayout>().Alignment = AnchorPoint.Right;
        var progression = MenuButton(kit, menu, "Progression", kit.Icons.Map, InputActions.Progression)
            .Mark(TutorialTargetObjectTag.ProgressionButton, InputActions.Progression, InputActions.TogglePointer);
        progression.Object.Require<TutorialCaption>().GamepadPhraseKey = "tutorial.ProgressionButton.gamepad";
        TutorialTargets.Watch(tree, TutorialTargetObjectTag.MainScreen);
        tree.Add(new BattleScreenView
        {
            ViewCanvasGroup = tree.Add<ElementGroup>(),
            PlayerHealthBarView = healthBar,
            HitsDamageView = hitsDamage,
            HeroSquadView = squad.Object.Add(new HeroSquadView { MemberListParent = squad.Object }),
            ProgressionBtn = progression,
            ProgressionButtonView = AddProgressionView(kit, progression),
            SkillsBtn = HeroesButton(kit, menu).Mark(TutorialTargetObjectTag.HeroesButton, InputActions.Heroes),
            CashShopBtn = ShopButton(kit, menu),
            SubscriptionRewardView = DailyGiftWindow.AddButton(kit, menu),
            DailyRewardsBtn = DailyRewardsButton(kit, menu),
            SettingsBtn = MenuButton(kit, menu, "Settings", kit.Icons.Gear, InputActions.Settings),
        });
        menu.Object.Add(new HudPlate(fringe: 40f));
        AddPlaySize(menu.Object);
        menu.Object.Add(new ActionFade(menu.Object.Add<ElementGroup>()));
        return tree;
    });

    /// <summary>The menu is smaller in play, but its keys and numbers are not.</summary>
    private static void AddPlaySize(SceneObject menu)
    {
        var (keys, labels) = (new List<KeyCap>(), new List<Label>());
        menu.CollectInChildren(keys, includeInactive: true);
        menu.CollectInChildren(labels, includeInactive: true);
        labels.RemoveAll(static label => label.Object.Parent!.Get<KeyCap>() is not null);
        menu.Add(new PlaySize { Arrange = Resize });

        void Resize(float openness)
        {
            var scale = Maths.Lerp(0.75f, 1f, openness);
            menu.LocalScale = new Vector3(scale);
            labels.ForEach(label => label.Object.LocalScale = new Vector3(1f / scale));
            keys.ForEach(key => key.Counter(scale));
        }
    }

    /// <summary>Each button sits in a slot of its own, which the view hides while the button leads nowhere.</summary>
    private static Button MenuButton(UiKit kit, Element menu, string name, Sprite icon, string action)
    {
        var slot = UiKit.Stack(menu, $"{name} slot", isColumn: false, 0f);
        var button = kit.IconButton(slot, name, ButtonStyleType.Neutral, icon, ButtonSizeType.Small);
        KeyCap.AddShortcut(kit, button, action);
        return button;
    }

    private static Button HeroesButton(UiKit kit, Element menu)
    {
        var button = MenuButton(kit, menu, "Heroes", kit.Icons.Star, InputActions.Heroes);
        RewardWidgets.Badge(
            kit, button.Element, VisualNotificationsList.AvailableCharacterSkillsUpgrades, VisualNotificationsList.AvailableGadgetsUpgrades,
            VisualNotificationsList.AvailableCharacterSkins);
        return button;
    }

    private static Button DailyRewardsButton(UiKit kit, Element menu)
    {
        var button = MenuButton(kit, menu, "Daily rewards", kit.Icons.Rewards.Calendar, InputActions.DailyRewards);
        RewardWidgets.Badge(kit, button.Element, VisualNotificationsList.DailyRewardReset);
        return button;
    }

    /// <summary>Cash that is collected during play flies to this button.</summary>
    private static Button ShopButton(UiKit kit, Element menu)
    {
        var button = MenuButton(kit, menu, "Shop", kit.Icons.Plus, InputActions.Shop);
        UiKit.Icon(button.Element, "Coin", kit.Icons.Cash).Element.Fill(7f);
        button.Object.Add(new ViewAnchor { Resource = new Cash() });
        return button;
    }

    private static ProgressionButtonView AddProgressionView(UiKit kit, Button button)
    {
        var white = button.Object.FindDescendant("Icon")!.Require<Image>();
        var layers = UiKit.Node(button.Element, "Highlight").Fill(10f);
        var glow = UiKit.Icon(layers, "Glow", null, Palette.Sun);
        glow.Element.Fill(-34f);
        var coloured = UiKit.Icon(layers, "Coloured", null);
        coloured.Element.Fill(-4f);
        var sparkle = UiKit.Icon(UiKit.Node(layers, "Sparkles").Fill(), "Sparkle", kit.Icons.Star, Palette.Paper);
        sparkle.Object.Parent!.Add<ClipMask>();
        return button.Object.Add(new ProgressionButtonView
        {
            Icons = [white, coloured],
            Glow = glow,
            ButtonAnimation = button.Object.Add(new ProgressionButtonAnimation
            {
                Sparkle = sparkle.Element.Pin(AnchorPoint.Center, -32f, -32f, 18f, 18f),
                SparkleConfig = new MoveAnimationConfig
                {
                    EndPosition = new Vector3(64f, 64f, 0f), DurationToEndPosition = 0.6f, EndDelay = 2f, Loop = -1,
                },
                IconGlow = glow.Object.Add<ElementGroup>(),
                IconWhite = white.Object.Add<ElementGroup>(),
                IconColor = coloured.Object.Add<ElementGroup>(),
            }),
        });
    }
}
