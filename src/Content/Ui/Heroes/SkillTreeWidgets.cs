using System.Numerics;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Rewards;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Guidance.Tutorials;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Heroes.Skills;
using Skyline.Ui.Tutorials;
using static Skyline.Content.Ui.Heroes.HeroScreenParts;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The skill trees of heroes and gadgets, and the panel that describes a skill.</summary>
internal static class SkillTreeWidgets
{
    private const float NodeSize = 116f;

    private static readonly Vector2 TreeSize = new(1150f, 820f);
    private static readonly Vector2 Centred = new(0.1f, 1f);
    private static readonly Vector2 BesideDetails = new(0f, 0.64f);

    public static SkillTreeView CreateHeroTree(UiKit kit, Element board, ElementGroup heroList, ElementGroup tabs)
    {
        var root = AddHiddenLayer(board, "Skills");
        var (overlay, backButtons) = AddBackButtons(kit, root);
        var band = AddBand(root, Centred);
        var details = AddDetails(kit, root, TutorialTargetObjectTag.SkillLevelUpButton);
        backButtons[^1].MarkFor(overlay, TutorialTargetObjectTag.SkillDetailsView, InputActions.Back);
        var panel = details.Root.Add(new ElementGroup { Opacity = 0f });
        var hidden = details.Root.Require<Element>().Shift = new Vector2(300f, 0f);
        return AddTree(root, band, details, backButtons, [overlay], [], root.Object.Add(new SkillsAnimatedView
        {
            CharactersList = new(heroList, new Vector2(-200f, 0f)),
            TabsList = new(tabs, new Vector2(0f, 120f)),
            SkillDetails = new(panel, hidden),
            SkillTree = band,
            CollapsedHorizontalAnchors = Centred,
            ExpandedHorizontalAnchors = BesideDetails,
        }));
    }

    /// <summary>A tree that only shows together with its details, in place of other things.</summary>
    public static SkillTreeView CreateGadgetTree(UiKit kit, Element tab, IReadOnlyList<SceneObject> replaced)
    {
        var root = UiKit.Node(tab, "Upgrades").Fill();
        var (overlay, backButtons) = AddBackButtons(kit, root);
        var band = AddBand(root, BesideDetails);
        band.Object.IsActive = false;
        var details = AddDetails(kit, root, TutorialTargetObjectTag.GadgetLevelUpButton);
        return AddTree(root, band, details, backButtons, [overlay, band.Object], replaced, null);
    }

    /// <summary>Fills a side panel from the top, and leaves room for its footer.</summary>
    public static SkillSheet AddSheet(UiKit kit, Element panel)
    {
        var icon = UiKit.Icon(panel, "Icon", null, Palette.Sun);
        icon.Element.Pin(AnchorPoint.TopLeft, Padding, 30f, 80f, 80f);
        var name = kit.Phrase(panel, "Name", TextRole.Title, null);
        name.Alignment = AnchorPoint.Left;
        name.IsWrapped = false;
        name.ShrinksToFit = true;
        name.Element.Pin(AnchorPoint.TopRight, Padding, 30f, ContentWidth - 100f, 80f);
        var (video, still) = SkillWidgets.Video(panel, "Preview");
        video.Object.Require<Element>().Pin(AnchorPoint.Top, 0f, 132f, ContentWidth, ContentWidth * 9f / 16f);
        var description = kit.Phrase(panel, "Description", TextRole.Body, null);
        description.Alignment = AnchorPoint.TopLeft;
        description.ShrinksToFit = true;
        description.Element.Pin(AnchorPoint.Top, 0f, 476f, ContentWidth, 105f);

        // High enough for the lesson over the button that upgrades a gadget.
        var combo = UiKit.Stack(panel, "Combo", isColumn: false, 24f).Pin(AnchorPoint.Top, 0f, 588f, ContentWidth, 52f);
        return new SkillSheet(icon, name.Localized(), description.Localized(), video, still, combo.Object);
    }

    public static Template<SkillView> CreateNodeTemplate(UiKit kit, SkillWidgets widgets) => UiKit.Template("Skill", root =>
    {
        root.SizeDelta = new Vector2(NodeSize);
        var face = UiKit.Node(root, "Face").Fill();
        var button = face.Object.Add<Button>();
        BattleWindows.AddHighlight(face, NodeSize / 2f);
        var frames = (Small: AddFrame(face, Palette.Sun, NodeSize, 10f), Big: AddFrame(face, Palette.Teal, NodeSize, 14f));
        var icon = widgets.Icon(face, "Icon");
        icon.Object.Require<Element>().Fill();
        var fill = UiKit.Icon(icon.Object.Require<Element>(), "Fill", widgets.Flash, Palette.Sun with { A = 0.8f });
        fill.FillMethod = FillMethod.Radial;
        fill.Fill = 0f;
        fill.Element.Fill();
        var levelUp = new UiClip("Level up", 0.35f).Scale(Curve.Smooth((0f, 1f), (0.12f, 1.4f), (0.35f, 1f)));
        return new SkillView
        {
            Button = button.MarkFor(root.Object, TutorialTargetObjectTag.SkillSlot),
            ActiveSkillFrame = frames.Small,
            ActiveSkillFrameBig = frames.Big,
            SkillIconView = icon,
            SkillLevelUpBackground = fill,
            SkillLevelUpAnimation = icon.Object.Add<UiAnimator>().With(levelUp),
            SkillUpgradeIndicator = AddBadge(kit, face),
            UnavailableSkillLinkColor = Palette.Night,
            AvailableSkillLinkColor = Palette.Teal,
        };
    });

    private static SkillTreeView AddTree(
        Element root,
        Element band,
        SkillDetailsView details,
        Button[] backButtons,
        SceneObject[] shown,
        IReadOnlyList<SceneObject> hidden,
        SkillsAnimatedView? animation) => root.Object.Add(new SkillTreeView
        {
            LinksRoot = UiKit.Node(band, "Links").Pin(AnchorPoint.Center, 0f, -56f, TreeSize.X, TreeSize.Y),
            Root = UiKit.Node(band, "Nodes").Pin(AnchorPoint.Center, 0f, -56f, TreeSize.X, TreeSize.Y),
            SkillDetails = details,
            SkillLink = UiKit.Template("Link", static _ => new Box { Style = new BoxStyle { Fill = Color.White }, IsHitTestable = false }),
            EnableOnShow = shown,
            DisableOnShow = hidden,
            BackButtons = backButtons,
            SkillsAnimatedView = animation,
        });

    private static Element AddBand(Element root, Vector2 anchors)
    {
        var band = UiKit.Node(root, "Tree").Fill();
        band.AnchorMin = new Vector2(anchors.X, 0f);
        band.AnchorMax = new Vector2(anchors.Y, 1f);
        return band;
    }

    /// <summary>One covers the screen behind the tree, the other lies over the screen's own back button and so takes its key.</summary>
    private static (SceneObject Overlay, Button[] Buttons) AddBackButtons(UiKit kit, Element root)
    {
        var overlay = AddHiddenLayer(root, "Close details");
        overlay.Object.Add<Box>();
        return (overlay.Object, [overlay.Object.Add(new Button { IsFocusable = false }), ScreenHeader.AddBackButton(kit, overlay)]);
    }

    private static SkillDetailsView AddDetails(UiKit kit, Element root, TutorialTargetObjectTag unlockTag)
    {
        var layer = AddHiddenLayer(root, "Skill details");
        var panel = AddSidePanel(kit, layer, "Panel");
        var unlock = kit.Button(AddFooter(panel, "Offer"), "Unlock", ButtonStyleType.CTA, "skills.unlock");
        var flash = new UiClip("Level up", 0.35f).Scale(Curve.Smooth((0f, 1f), (0.1f, 1.03f), (0.35f, 1f))).Event(0f, RewardSounds.Reveal);
        panel.Object.Add<ClipSounds>();
        unlock.Mark(unlockTag).Object.Require<TutorialCaption>().Surroundings = panel;
        return panel.Object.Add(new SkillDetailsView
        {
            Root = layer.Object,
            ViewCanvasGroup = panel.Object.Add<ElementGroup>(),
            Sheet = AddSheet(kit, panel),
            UnlockButton = unlock,
            PriceLabel = RewardWidgets.IconAndNumber(kit, unlock.Element, "Price", 46f, out _),
            FreeFrase = kit.FindPhrase("skills.free"),
            UnlockedRoot = AddStatus(kit, panel, "skills.owned", kit.Icons.Check, Palette.Lime).Object,
            LockedSkillView = AddStatus(kit, panel, "skills.locked", kit.Icons.Lock, Palette.Mist).Object,
            LentSkillView = AddStatus(kit, panel, "skills.lent", kit.Icons.Stopwatch, Palette.Sun).Object,
            LentHeroView = AddStatus(kit, panel, "skills.lent.hero", kit.Icons.Stopwatch, Palette.Mist).Object,
            LevelUpScreenAnimation = panel.Object.Add<UiAnimator>().With(flash),
        });
    }
}
