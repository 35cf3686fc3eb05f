using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Windows;
using Skyline.Engine.Windows.Elements;
using Skyline.Ui.Framework.Common.Popups;

namespace Skyline.Content.Windows.Startup;

/// <summary>The loading screen: splash art, logo and progress bar.</summary>
internal static class LoadingWindow
{
    public static Template<LoadingPopupView> Create(WindowKit kit) => new("Loading", () =>
    {
        var tree = new SceneObject("Loading") { IsActive = false };
        var root = tree.Add<Element>().Fill();
        tree.Add(new Box { Style = new BoxStyle { Fill = Palette.Ink } });
        var splash = Picture(root, "Splash");
        splash.KeepsAspect = false;
        var logos = WindowKit.Place(root, "Logos").Pin(Spot.TopLeft, 110f, 90f, 760f, 310f);
        var logo = Picture(logos, "Logo");
        logo.Element.Fill();
        var more = Picture(root, "More");
        more.Element.Pin(Spot.TopRight, 90f, 90f, 300f, 120f);

        var bar = WindowKit.Place(root, "Progress").Pin(Spot.Bottom, 0f, 64f, 1300f, 96f);
        var progress = kit.Meter(bar, "Bar", Palette.Sun, Palette.SunDeep);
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

    private static Image Picture(Element parent, string name) => WindowKit.Place(parent, name).Object.Add(new Image { IsTarget = false });
}
