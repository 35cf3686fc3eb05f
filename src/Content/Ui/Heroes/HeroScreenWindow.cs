using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Guidance.Tutorials;
using Skyline.Presentation.Input;
using Skyline.Ui.Heroes;
using Skyline.Ui.Hud.Input;
using static Skyline.Content.Ui.Heroes.HeroScreenParts;
using TabState = Skyline.Ui.Heroes.TabButtonView.TabState;
using TabType = Skyline.Ui.Heroes.TabButtonView.TabType;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The hero screen: the list on the left, the stand in the middle, the tabs above and the open tab's panel on the right.</summary>
internal static class HeroScreenWindow
{
    public static Template<SkillsScreenView> Create(UiKit kit) => UiKit.Popup("HeroScreen", root =>
    {
        TutorialTargets.Watch(root.Object, TutorialTargetObjectTag.HeroesScreen);
        UiKit.Backdrop(root);
        var board = UiKit.ContentArea(root);
        AutoPlay.Add(board, WindowAnimations.SlideIn());
        var (preview, details, unlockLabel) = DetailsTab.Create(kit, board);
        var back = ScreenHeader.AddBackButton(kit, board).Mark(TutorialTargetObjectTag.HeroesScreenBackButton, InputActions.Back);
        ScreenHeader.AddTitle(kit, board, "heroes.title");
        var list = HeroListWidgets.Create(kit, board);
        var tabs = UiKit.Stack(board, "Tabs", isColumn: false, 14f).Pin(AnchorPoint.Top, 20f, 42f, 1120f, 72f);
        tabs.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        var skills = SkillTreeWidgets.CreateHeroTree(kit, board, list.Object.Add<ElementGroup>(), tabs.Object.Add<ElementGroup>());
        var gadgets = GadgetsTab.Create(kit, board, hiddenByUpgrades: [list.Object, tabs.Object]);
        var skins = SkinsTab.Create(kit, board);
        var screen = new SkillsScreenView
        {
            BackButton = back,
            PreviousTabButton = AddTabKey(kit, tabs, InputActions.PreviousTab),
            TabButtonViews =
            [
                AddTab(kit, tabs, TabType.Details, details),
                AddTab(kit, tabs, TabType.Skills, skills.Object, TutorialTargetObjectTag.HeroSkillTree),
                AddTab(kit, tabs, TabType.Gadgets, gadgets.Object, TutorialTargetObjectTag.GadgetSelectView),
                AddTab(kit, tabs, TabType.Skins, skins.Object, TutorialTargetObjectTag.SkinSelectView),
            ],
            NextTabButton = AddTabKey(kit, tabs, InputActions.NextTab),
            CharacterView = preview,
            CharacterSetView = list,
            CharacterSkillTreeView = skills,
            GadgetSelectView = gadgets,
            SkinSelectView = skins,
            UnlockLabel = unlockLabel,
        };

        // They lie far to the left of their tab.
        screen.TabButtonViews[(int)TabType.Gadgets].Button.NeighbourBelow = gadgets.Rows[0].Object.Parent;
        return screen;
    });

    private static TabButtonView AddTab(UiKit kit, Element tabs, TabType type, SceneObject view, TutorialTargetObjectTag? tag = null)
    {
        var tab = UiKit.Node(tabs, $"{type} tab");
        tab.SizeDelta = new Vector2(232f, 72f);
        var button = CreateCard(tab, Palette.Iris);
        button.IsHeader = true;
        if (tag is not null)
        {
            button.MarkFor(view, tag.Value);
        }

        var frame = AddFrame(tab, Palette.Sun, radius: 16f);
        var label = RewardWidgets.Centered(kit.Phrase(tab, "Label", TextRole.Title, $"heroes.tab.{type}"));
        label.Size = 32f;
        label.Outline = 3f;
        label.ShadowColor = Color.Clear;
        return tab.Object.Add(new TabButtonView
        {
            Type = type,
            Button = button,
            Label = label,
            NewUpdatesLabel = AddBadge(kit, tab),
            ChildViews = [frame, view],
            Styles = [new(TabState.Selected, Palette.Sun), new(TabState.Available, Palette.Paper), new(TabState.Locked, Palette.Slate)],
        });
    }

    private static Button AddTabKey(UiKit kit, Element tabs, string action)
    {
        var slot = UiKit.Node(tabs, action);
        slot.SizeDelta = new Vector2(56f);
        slot.Object.Add<Box>();
        KeyCap.Create(kit, slot, action);
        var button = slot.Object.Add(new Button { IsFocusable = false });
        slot.Object.Add(new ButtonShortcut { Action = action });
        return button;
    }
}
