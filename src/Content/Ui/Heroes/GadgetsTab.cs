using System.Numerics;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Progression;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Guidance.Tutorials;
using Skyline.Ui.Framework.Common.Progress;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Heroes.Gadgets;
using static Skyline.Content.Ui.Heroes.HeroScreenParts;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The hero screen's gadgets: a row for each family beside the hero list, and the selected one's panel.</summary>
internal static class GadgetsTab
{
    private static readonly Vector2 ButtonSize = new(112f, 132f);

    public static GadgetSelectView Create(UiKit kit, Element board, IReadOnlyList<SceneObject> hiddenByUpgrades)
    {
        var root = AddHiddenLayer(board, "Gadgets");
        var rows = UiKit.Stack(root, "Families", isColumn: true, 18f).Pin(AnchorPoint.TopLeft, 200f, Top, 400f, PanelHeight);
        var hint = AddSidePanel(kit, root, "Hint");
        hint.SetHeight(180f);
        kit.Phrase(hint, "Text", TextRole.Body, "gadgets.hint").At(0f, 0f, ContentWidth, 140f).Alignment = AnchorPoint.Center;
        var details = AddDetails(kit, root);
        foreach (var button in new[] { details.EquipButton, details.UnequipButton, details.UpgradeButton })
        {
            button.NeighbourAbove = rows.Object;
        }

        var tree = SkillTreeWidgets.CreateGadgetTree(kit, root, [.. hiddenByUpgrades, rows.Object, hint.Object, details.Object]);
        return root.Object.Add(new GadgetSelectView
        {
            Rows = [AddRow(kit, rows, "Device"), AddRow(kit, rows, "Knuckles")],
            GadgetDetailsView = details,
            GadgetUpgradeView = tree.Object.Add(new GadgetUpgradeView { GadgetSkillTreeView = tree }),
        });
    }

    public static Template<GadgetSelectButtonView> CreateButtonTemplate(UiKit kit) => UiKit.Template("Gadget", root =>
    {
        root.SizeDelta = ButtonSize;
        var button = CreateCard(root, Palette.Violet);
        var equipped = UiKit.Shape(root, "Equipped", new BoxStyle { Fill = Palette.TealDeep, FillEnd = Palette.Dusk, Radius = 13f });
        equipped.Fill(3f).Object.IsActive = false;
        var icon = UiKit.Icon(root, "Icon", null);
        icon.Element.Pin(AnchorPoint.Top, 0f, 16f, 76f, 76f);
        var dots = AddDots(root, 14f);
        dots.Object.Require<Element>().Pin(AnchorPoint.Bottom, 0f, 14f, ButtonSize.X, 14f);
        return new GadgetSelectButtonView
        {
            SelectButton = button.Mark(TutorialTargetObjectTag.GadgetSlot),
            IconImage = icon,
            EquippedGadgetSlotBackground = equipped.Object,
            EmptyGadgetSlotImage = UiKit.Icon(root, "Empty", kit.Icons.Close, Palette.Mist with { A = 0.4f }).Element.Fill(34f).Object,
            SelectedImage = AddFrame(root, Palette.Sun, radius: 16f),
            UpgradeProgress = dots,
        };
    });

    private static GadgetFamilySelectView AddRow(UiKit kit, Element rows, string family)
    {
        var row = UiKit.Stack(rows, family, isColumn: false, 14f);
        return row.Object.Add(new GadgetFamilySelectView
        {
            GadgetFamilyId = family, Parent = row.Object, LockedGadgetSlotButton = AddLockedSlot(kit, row, ButtonSize),
        });
    }

    private static GadgetDetailsView AddDetails(UiKit kit, Element root)
    {
        var panel = AddSidePanel(kit, root, "Gadget details");
        var dots = AddDots(panel, 24f);
        dots.Object.Require<Element>().Pin(AnchorPoint.Bottom, 0f, 142f, ContentWidth, 24f);
        var footer = AddFooter(panel, "Actions");
        return panel.Object.Add(new GadgetDetailsView
        {
            ViewCanvasGroup = panel.Object.Add<ElementGroup>(),
            Sheet = SkillTreeWidgets.AddSheet(kit, panel),
            EquipButton = kit.Button(footer, "Equip", ButtonStyleType.Claim, "gadgets.equip")
                .Mark(TutorialTargetObjectTag.GadgetEquipButton),
            UnequipButton = kit.Button(footer, "Unequip", ButtonStyleType.Neutral, "gadgets.unequip"),
            UpgradeButton = kit.Button(footer, "Upgrade", ButtonStyleType.CTA, "gadgets.upgrade")
                .Mark(TutorialTargetObjectTag.GadgetUpgradeButton),
            UpgradeProgress = dots,
        });
    }

    private static DotProgressView AddDots(Element parent, float size)
    {
        var row = UiKit.Stack(parent, "Upgrade dots", isColumn: false, size * 0.4f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        return row.Object.Add(new DotProgressView
        {
            DotsContainer = row.Object,
            DotFilledPrototype = CreateDot(size, Palette.Sun),
            DotEmptyPrototype = CreateDot(size, Palette.Slate),
        });
    }

    private static Template<Element> CreateDot(float size, Color color) => new("Dot", () =>
    {
        var dot = new SceneObject("Dot");
        dot.Add<Element>().SizeDelta = new Vector2(size);
        dot.Add(new Box { Style = new BoxStyle { Fill = color, Radius = size / 2f, Outline = 2f, OutlineColor = Palette.Ink } });
        return dot;
    });
}
