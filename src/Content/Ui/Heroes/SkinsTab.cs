using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Guidance.Tutorials;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Heroes.Skins;
using Skyline.Utilities.Tweens;
using static Skyline.Content.Ui.Heroes.HeroScreenParts;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The hero screen's grid of skins.</summary>
internal static class SkinsTab
{
    /// <summary>A part of the fourth row shows, so that the list is seen to scroll.</summary>
    private static readonly Vector2 CellSize = new(266f, 222f);

    public static SkinsSelectView Create(UiKit kit, Element board)
    {
        var root = AddHiddenLayer(board, "Skins");
        var panel = AddSidePanel(kit, root, "Panel");
        var list = UiKit.List(panel, "List", 0f);
        list.Element.Fill(new Margins(34f, 20f));
        var cells = UiKit.Node(list.Content!, "Cells");
        cells.Object.Add(new GridLayout { CellSize = CellSize, Spacing = new Vector2(20f), Columns = 2, Alignment = AnchorPoint.TopLeft });
        var gap = UiKit.Node(root, "Turntable").Pin(AnchorPoint.Center, -190f, -50f, 880f, 860f);
        return root.Object.Add(new SkinsSelectView
        {
            CellsParent = cells.Object, SoonSkin = AddLockedSlot(kit, cells, CellSize), Turntable = CreateTurntable(gap, readsStick: false),
        });
    }

    public static Template<SkinCellView> CreateCellTemplate(UiKit kit) => UiKit.Template("Skin", root =>
    {
        var button = CreateCard(root, Palette.Violet);
        var icon = UiKit.Icon(root, "Icon", kit.Icons.Lock);
        icon.Element.Pin(AnchorPoint.Top, 0f, 14f, 144f, 144f);
        var money = RewardWidgets.IconAndNumber(kit, root, "Price", 40f, out _);
        var price = money.Object.Parent!.Require<Element>().Pin(AnchorPoint.Bottom, 0f, 14f, CellSize.X, 48f);
        var watch = AddOffer(kit, root, "reward.watch", kit.Icons.Play, Palette.Teal);
        var goal = AddOffer(kit, root, null, null, Palette.Mist);
        var frame = AddFrame(root, Palette.Sun, radius: 16f);
        var tip = UiKit.Shape(root, "Tip", new BoxStyle { Fill = Palette.Ink with { A = 0.92f }, Radius = 14f }).Fill(3f);
        var tipText = kit.Phrase(tip, "Text", TextRole.Body, null);
        tipText.Alignment = AnchorPoint.Center;
        tipText.ShrinksToFit = true;
        tipText.Element.Fill(14f);
        return new SkinCellView
        {
            Button = button.Mark(TutorialTargetObjectTag.SkinSlot),
            SkinIcon = icon,
            LockedTint = Palette.Steel,
            ActiveBorder = frame,
            Offers = new Dictionary<CharacterSkinCellType, SceneObject>
            {
                [CharacterSkinCellType.Obtained] = AddOffer(kit, root, "skins.owned", kit.Icons.Check, Palette.Paper).Row,
                [CharacterSkinCellType.Get] = AddOffer(kit, root, "skins.take", kit.Icons.Star, Palette.Lime).Row,
                [CharacterSkinCellType.Cash] = price.Object,
                [CharacterSkinCellType.Ad] = watch.Row,
                [CharacterSkinCellType.Goal] = goal.Row,
            },
            MoneyText = money,
            WatchAdProcessingButton = watch.Row.Add(new ProcessingButtonView
            {
                ButtonContentRoot = watch.Label.Object,
                ProcessingRoot = kit.Text(watch.Row.Require<Element>(), "Busy", TextRole.Number, "…").Object,
            }),
            GoalLabel = goal.Label,
            GoalImage = goal.Icon,
            Tip = tip.Object.Add(new ElementGroup { Opacity = 0f, BlocksInput = false }),
            TipLabel = tipText.Localized(),
            FadeAnimationConfig = new FadeAnimationConfig { Loop = 1, FadeDuration = 0.15f, EndFadeValue = 1f, MiddleDelay = 3f },
        };
    });

    private static (SceneObject Row, Image Icon, Label Label) AddOffer(UiKit kit, Element cell, string? key, Sprite? sprite, Color color)
    {
        var row = UiKit.Stack(cell, "Offer", isColumn: false, 10f).Pin(AnchorPoint.Bottom, 0f, 14f, CellSize.X - 24f, 48f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        var icon = UiKit.Icon(row, "Icon", sprite, color);
        icon.Element.SizeDelta = new Vector2(34f);
        var label = kit.Phrase(row, "Label", TextRole.Heading, key);
        label.Color = color;
        label.IsWrapped = false;
        label.ShrinksToFit = true;
        return (row.Object, icon, label);
    }
}
