using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Progression.Announcements;
using Skyline.Utilities.Tweens;

namespace Skyline.Content.Ui.Progression;

/// <summary>The popups that announce district progression and each district's track.</summary>
internal static class AnnouncementWindows
{
    public static Template<NewFeatureUpdatePopupView> CreateNewFeature(UiKit kit) => UiKit.Popup("NewFeatureUpdate", root =>
    {
        root.Object.Add<ModalWindow>();
        root.Object.Add<EarlyPressGuard>();
        var dialog = new Dialog(kit, root, "progression.news", ViewSizeType.Medium);
        AddPicture(kit, dialog.Panel, CitySprites.DrawBusiness(), size: 200f).At(0f, 110f, 200f, 200f);
        kit.Paragraph(dialog.Panel, "Text", "progression.news.text").At(0f, -70f, 820f, 120f);
        var look = kit.Button(dialog.Panel, "Look", ButtonStyleType.CTA, "progression.look").At(0f, -196f, 440f, 80f);
        dialog.FocusFirst(look);
        return new NewFeatureUpdatePopupView { CloseButton = dialog.CloseButton, LookAtFeatureButton = look };
    });

    public static Template<UnlockBusinessProgressionView> CreateBusiness(UiKit kit) => UiKit.Popup("UnlockBusiness", root =>
    {
        var board = AddPage(kit, root, "district.Business", "progression.business.text");
        AddPicture(kit, board, CitySprites.DrawBusiness(), size: 400f).At(0f, 50f, 400f, 400f);
        return new UnlockBusinessProgressionView { Button = ProgressionWidgets.MainButton(kit, board, "progression.look") };
    });

    public static Template<UnlockChinatownProgressionView> CreateChinatown(UiKit kit) => UiKit.Popup("UnlockChinatown", root =>
    {
        var board = AddPage(kit, root, "district.Chinatown", "progression.chinatown.text");
        var picture = AddPicture(kit, board, CitySprites.DrawChinatown(), size: 400f).At(0f, 50f, 400f, 400f);
        var haze = UiKit.Shape(picture, "Haze", new BoxStyle { Fill = Palette.Night with { A = 0.9f }, Radius = 270f }).Fill(-70f);
        UiKit.Icon(haze, "Padlock", kit.Icons.Lock, Palette.Sun).At(0f, 0f, 220f, 220f);
        var unlock = new UiClip("Start", 1.6f)
            .Rotation(Curve.Smooth((0f, 0f), (0.4f, 0f), (0.5f, 12f), (0.62f, -12f), (0.74f, 12f), (0.9f, 0f)), "Padlock")
            .Scale(Curve.Smooth((0f, 1f), (0.9f, 1f), (1.4f, 1.8f)), "Padlock")
            .Event(0.9f, nameof(UnlockChinatownProgressionView.ChangeText))
            .Event(0.9f, nameof(UnlockChinatownProgressionView.EndBlur))
            .Event(1.5f, nameof(UnlockChinatownProgressionView.StartButtonAnimation));
        var buttonRoot = UiKit.Node(board, "Button").At(688f, -436f, 400f, 80f);
        var button = ProgressionWidgets.MainButton(kit, buttonRoot, "progression.look").At(0f, 0f, 400f, 80f);
        return new UnlockChinatownProgressionView
        {
            Haze = ProgressionWidgets.Group(haze),
            Animator = picture.Object.Add<UiAnimator>().With(unlock),
            Button = button,
            ButtonRoot = buttonRoot.Object,
            ButtonScaleConfig = new ScaleAnimationConfig { Scale = new Vector3(1.06f), Duration = 0.4f, Delay = 0.8f },
            Shine = ProgressionWidgets.Shine(button.Element, 80f),
            BlinkMoveConfig = ProgressionWidgets.Sweep(400f, loops: -1),
            LockText = kit.Line(board, "State", TextRole.Title).At(0f, -240f, 900f, 60f),
            LockedFrase = kit.FindPhrase("progression.closed"),
            UnlockedFrase = kit.FindPhrase("progression.open"),
        };
    });

    private static Element AddPage(UiKit kit, Element root, string nameKey, string textKey)
    {
        root.Object.Add<ModalWindow>();
        var (board, _) = ProgressionWidgets.Page(kit, root, nameKey);
        kit.Paragraph(board, "Text", textKey, size: 34f).At(0f, -330f, 1300f, 100f);
        return board;
    }

    private static Element AddPicture(UiKit kit, Element parent, Sprite sprite, float size)
    {
        var picture = UiKit.Node(parent, "Picture");
        RewardWidgets.Rays(kit, picture, size * 1.6f, Palette.Sky with { A = 0.3f });
        UiKit.Icon(picture, "District", sprite).Element.Fill();
        return picture;
    }
}
