using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Startup;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Content.Ui;

/// <summary>The templates of all screens, popups and components.</summary>
public sealed class GameWindows(UiKit kit)
{
    public ScreensConfig Screens { get; } = new(Empty());

    /// <summary>Later popups are drawn over earlier ones.</summary>
    public PopupsConfig Popups { get; } = new(FadeWindow.CreateCinematic(), FadeWindow.Create(), LoadingWindow.Create(kit));

    public ComponentsConfig Components { get; } = new();

    /// <summary>The splash and logo sprites.</summary>
    public static BuildSpritesConfig StartPictures() => new() { LoadingScreen = new SplashArt().Splash(), LogoImage = SplashArt.Logo() };

    private static Template<EmptyScreenView> Empty() => new("EmptyScreen", static () =>
    {
        var tree = new SceneObject("EmptyScreen") { IsActive = false };
        tree.Add<Element>().Fill();
        tree.Add<EmptyScreenView>();
        return tree;
    });
}
