using System.Numerics;
using Skyline.Content.Heroes;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Guidance.Tutorials;
using Skyline.Ui.Heroes;
using static Skyline.Content.Ui.Heroes.HeroScreenParts;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The hero screen's column of portraits.</summary>
internal static class HeroListWidgets
{
    private const float Gap = 14f;

    /// <summary>Leaves room for all heroes and the locked slot below them.</summary>
    private static readonly float Size = (PanelHeight + Gap) / (HeroRoster.Create().Length + 1) - Gap;

    public static CharacterSelectView Create(UiKit kit, Element board)
    {
        var list = UiKit.Stack(board, "Heroes", isColumn: true, Gap).Pin(AnchorPoint.TopLeft, Margin, Top, Size, PanelHeight);
        return list.Object.Add(new CharacterSelectView
        {
            Parent = list.Object, LockedCharacterSlotButton = AddLockedSlot(kit, list, new Vector2(Size)),
        });
    }

    public static Template<CharacterSelectButtonView> CreateButtonTemplate(UiKit kit) => UiKit.Template("Hero button", root =>
    {
        root.SizeDelta = new Vector2(Size);
        var button = CreateCard(root, Palette.Teal);
        var portrait = UiKit.Icon(root, "Portrait", null);
        portrait.Element.Fill(8f);
        return new CharacterSelectButtonView
        {
            SelectButton = button.Mark(TutorialTargetObjectTag.HeroSlot),
            IconImage = portrait,
            NotObtainetMaterial = new Material("Portrait"),
            AvailableForDiscoveryForPercentsIndicator = AddLock(root, kit.Icons.Lock),
            AvailableForDiscoveryInProgressionIndicator = AddLock(root, kit.Icons.Map),
            SelectedImages = [AddFrame(root, Palette.Sun, radius: 16f)],
            UpgradeIndicator = AddBadge(kit, root),
        };
    });

    private static SceneObject AddLock(Element button, Sprite icon)
    {
        var shade = UiKit.Shape(button, "Locked", new BoxStyle { Fill = Palette.Ink with { A = 0.55f }, Radius = 14f }).Fill(3f);
        UiKit.Icon(shade, "Icon", icon, Palette.Paper).Element.Pin(AnchorPoint.BottomRight, 6f, 8f, 36f, 36f);
        return shade.Object;
    }
}
