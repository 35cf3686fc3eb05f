using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Rewards.Ads;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The city's news: a headline, a tip for play and the time left until the reward.</summary>
internal static class BulletinWindow
{
    public static Template<BulletinView> Create(UiKit kit) => UiKit.Popup("Bulletin", root =>
    {
        root.Object.Add<ModalWindow>();
        var dialog = new Dialog(kit, root, "bulletin.title", ViewSizeType.Large);
        var panel = dialog.Panel;
        var screen = UiKit.Shape(
            panel, "Screen", new BoxStyle { Fill = Palette.Sky, FillEnd = Palette.IrisDeep, Outline = 5f, OutlineColor = Palette.Ink });
        screen.Pin(AnchorPoint.Top, 0f, 64f, 1300f, 500f);
        var studio = UiKit.Node(screen, "Studio").Fill();
        studio.Object.Add<ClipMask>();
        RewardWidgets.Rays(kit, studio, 1500f, Palette.Paper with { A = 0.14f });
        var picture = UiKit.Icon(studio, "Picture", null);
        picture.Element.Pin(AnchorPoint.Center, 0f, 70f, 280f, 280f);
        AutoPlay.Add(picture.Element, new UiClip("Zoom", 5f)
            .Scale(Curve.Smooth((0f, 0.2f), (0.25f, 1f), (5f, 1.12f))).Event(0f, RewardSounds.NewsJingle));

        var band = UiKit.Shape(studio, "Band", new BoxStyle { Fill = Palette.Coral, FillEnd = Palette.CoralDeep });
        AutoPlay.Add(band.Pin(AnchorPoint.Bottom, 0f, 24f, 1300f, 104f), WindowAnimations.SlideIn());
        var headline = RewardWidgets.Centered(kit.Phrase(band, "Headline", TextRole.Title, null));
        headline.Element.Fill(new Margins(30f, 0f));

        var tip = kit.Phrase(panel, "Tip", TextRole.Heading, null);
        tip.Alignment = AnchorPoint.Center;
        tip.Element.Pin(AnchorPoint.Bottom, 0f, 130f, 1240f, 110f);
        var progress = kit.ProgressBar(panel, "Progress", Palette.Lime, Palette.LimeDeep);
        progress.Element.Pin(AnchorPoint.Bottom, 0f, 84f, 900f, 28f);
        RewardWidgets.Centered(kit.Phrase(panel, "Stay", TextRole.Note, "bulletin.stay"))
            .Element.Pin(AnchorPoint.Bottom, 0f, 32f, 1240f, 34f);
        return new BulletinView
        {
            Stories =
            [
                Story("rooftops", kit.Icons.Map), Story("dodge", kit.Icons.Bolt), Story("combo", kit.Icons.Fist),
                Story("chests", kit.Icons.Rewards.Chest), Story("squad", kit.Icons.Star), Story("daily", kit.Icons.Rewards.Gift),
            ],
            Duration = 5f,
            Headline = headline.Object.Require<LocalizedCanvasTextController>(),
            Tip = tip.Object.Require<LocalizedCanvasTextController>(),
            Picture = picture,
            Progress = progress,
            IdleFocus = screen.Object.Add<Button>(),
            LeaveButton = dialog.CloseButton,
        };
    });

    private static BulletinView.Story Story(string name, Sprite picture) => new($"bulletin.{name}", $"bulletin.{name}.tip", picture);
}
