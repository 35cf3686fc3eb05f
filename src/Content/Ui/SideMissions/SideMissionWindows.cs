using System.Numerics;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Progression;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Layout;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.SideMissions;

namespace Skyline.Content.Ui.SideMissions;

/// <summary>The dispatcher's board of odd jobs: up to three cards, of which one is taken.</summary>
public static class SideMissionWindows
{
    private const float CardWidth = 420f;
    private const float CardHeight = 660f;
    private const float TextWidth = CardWidth - 48f;

    public static WindowList Create(UiKit kit) => new()
    {
        Popups = [(PopupLayer.Dialog, CreateSelection(kit))],
        Components = [CreateCard(kit)],
    };

    private static Template<SideMissionSelectionView> CreateSelection(UiKit kit) => UiKit.Popup("SideMissionSelection", root =>
    {
        root.Object.Add<ModalWindow>();
        root.Object.Add<EarlyPressGuard>();
        UiKit.Shape(root, "Dim", new BoxStyle { Fill = Palette.Ink with { A = 0.66f } }).Fill();
        var panel = kit.Panel(root, "Panel", "side.selection.title").Pin(AnchorPoint.Center, 0f, 24f, 1400f, 840f);
        AutoPlay.Add(panel, WindowAnimations.PopIn());
        kit.Line(panel, "Hint", TextRole.Body, "side.selection.hint").At(0f, 340f, 1300f, 40f);
        var cards = UiKit.Stack(panel, "Cards", isColumn: false, 28f).At(0f, -44f, 1340f, CardHeight);
        cards.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        return new SideMissionSelectionView { MemberListParent = cards.Object };
    });

    private static Template<SideMissionView> CreateCard(UiKit kit) => UiKit.Template("SideMission", root =>
    {
        root.SizeDelta = new Vector2(CardWidth, CardHeight);
        var plate = new BoxStyle { Fill = Palette.Night, Radius = 16f, Outline = 4f, OutlineColor = Palette.Ink };
        UiKit.Shape(root, "Plate", plate).Fill();
        var border = UiKit.Icon(root, "Border", sprite: null).At(0f, 172f, 280f, 280f);
        var picture = UiKit.Icon(root, "Picture", sprite: null).At(0f, 172f, 190f, 190f);
        var kind = UiKit.Icon(root, "Kind", sprite: null, Palette.Teal).At(-168f, 288f, 44f, 44f);
        var accept = kit.Button(root, "Accept", ButtonStyleType.CTA, "side.selection.accept").At(0f, -266f, TextWidth, 80f);
        accept.Object.Add<FirstCardFocus>();
        KeyCap.AddAnswer(kit, accept);
        return new SideMissionView
        {
            AcceptButton = accept,
            BorderImage = border,
            ChainImage = picture,
            ChainTypeImage = kind,
            NameText = kit.Line(root, "Name", TextRole.Heading).At(0f, -8f, TextWidth, 48f),
            DescriptionText = kit.Paragraph(root, "Description", size: 26f).At(0f, -124f, TextWidth, 170f),
            ProgressText = kit.Number(root, "Progress", size: 32f).At(158f, 288f, 80f, 44f),
            ContinueMarker = AddMarker(kit, root, "side.selection.continue", Palette.TealDeep),
            ReplayMarker = AddMarker(kit, root, "side.selection.replay", Palette.CoralDeep),
        };
    });

    private static SceneObject AddMarker(UiKit kit, Element card, string key, Color color)
    {
        var marker = UiKit.Shape(card, key, new BoxStyle { Fill = color, Radius = 12f, Outline = 3f, OutlineColor = Palette.Ink });
        kit.Line(marker.At(0f, 48f, 260f, 42f), "Text", TextRole.Caption, key).At(0f, 0f, 240f, 36f);
        return marker.Object;
    }
}
