using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Popups;

namespace Skyline.Content.Ui.Startup;

/// <summary>The empty screen, the fades and the loading window.</summary>
public static class StartupWindows
{
    public static WindowList Create(UiKit kit) => new()
    {
        Screens = [Empty()],
        Popups =
        [
            (PopupLayer.Fade, FadeWindow.CreateCinematic()),
            (PopupLayer.Fade, FadeWindow.Create()),
            (PopupLayer.Fade, LoadingWindow.Create(kit)),
        ],
    };

    /// <summary>The splash and logo sprites.</summary>
    public static BuildSpritesConfig CreateSprites() => new() { LoadingScreen = new SplashArt().Splash(), LogoImage = SplashArt.Logo() };

    private static Template<EmptyScreenView> Empty() => new("EmptyScreen", static () =>
    {
        var tree = new SceneObject("EmptyScreen") { IsActive = false };
        tree.Add<Element>().Fill();
        tree.Add<EmptyScreenView>();
        return tree;
    });
}
