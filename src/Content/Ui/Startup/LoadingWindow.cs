using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Popups;

namespace Skyline.Content.Ui.Startup;

/// <summary>The loading screen: splash art, logo and progress bar.</summary>
internal static class LoadingWindow
{
    public static Template<LoadingPopupView> Create(UiKit kit) => new("Loading", () =>
    {
        var tree = new SceneObject("Loading") { IsActive = false };
        var root = tree.Add<Element>().Fill();
        tree.Add(new Box { Style = new BoxStyle { Fill = Palette.Ink } });
        var splash = AddImage(root, "Splash");
        splash.KeepsAspect = false;
        var logos = UiKit.Node(root, "Logos").Pin(AnchorPoint.TopLeft, 110f, 90f, 760f, 310f);
        var logo = AddImage(logos, "Logo");
        logo.Element.Fill();
        var more = AddImage(root, "More");
        more.Element.Pin(AnchorPoint.TopRight, 90f, 90f, 300f, 120f);

        var bar = UiKit.Node(root, "Progress").Pin(AnchorPoint.Bottom, 0f, 64f, 1300f, 96f);
        var progress = kit.ProgressBar(bar, "Bar", Palette.Sun, Palette.SunDeep);
        progress.Element.Fill(new Margins(0f, 50f, 0f, 10f));
        var text = kit.Phrase(bar, "Text", TextRole.Caption, "startup.loading");
        text.Element.Fill(new Margins(0f, 0f, 0f, 52f));
        tree.Add(new LoadingPopupView
        {
            Splash = splash,
            Logo = logo,
            LogoRoot = logos,
            AdditionalLogo = more,
            ProgressBar = progress,
            ProgressBarRoot = bar,
        });
        return tree;
    });

    private static Image AddImage(Element parent, string name) => UiKit.Node(parent, name).Object.Add(new Image { IsHitTestable = false });
}
