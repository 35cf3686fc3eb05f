using System.Numerics;
using Skyline.Configuration;
using Skyline.Content.Configuration;
using Skyline.Content.Ui;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Ui.Shapes;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Tests.Ui.Framework;

public class FrameworkPopupTests
{
    private sealed class Configuration : IInstaller, IConfigProviderService
    {
        private readonly BuildSpritesConfig _sprites = new()
        {
            LoadingScreen = new VectorSprite("Splash", 16f, 9f),
            LogoImage = new VectorSprite("Logo", 1f, 1f),
            LogoOffset = new Vector2(0f, 40f),
        };

        public void InstallBindings(Bindings bindings)
        {
            bindings.BindInstance(this).AsInterfaces();
            bindings.Bind<LoadingScreenViewMediator>().AsInterfacesAndSelf();
            bindings.Bind<CinematicFadePopupMediator>().AsInterfacesAndSelf();
            bindings.Bind<FadePopupViewMediator>().AsInterfacesAndSelf();
        }

        public T? Get<T>()
            where T : class => _sprites as T;
    }

    private static WindowStage Start()
    {
        var windows = new GameWindows(new UiKit(PhraseBook.Load(), new UiIcons()));
        return new([.. windows.Screens.Screens], [.. windows.Popups.Popups], new Configuration());
    }

    [Fact]
    public void The_game_starts_with_the_loading_window_and_its_bar_follows_the_newest_report()
    {
        using var stage = Start();
        var view = stage.Runtime.Scenes.Find<LoadingPopupView>()!;
        Assert.Equal((-50f, false), (view.LogoRoot.AnchoredPosition.Y, view.AdditionalLogo.Object.IsActive));
        Assert.NotEqual(Vector2.Zero, view.Splash.Element.SizeDelta);
        Assert.Equal("LoadingScreenViewMediator", stage.Container.Resolve<IViewInfoProvider>().GetCurrentViewName());
        view.ViewModel.UpdateProgress.Execute(0.3f, 0f, 0f);
        stage.Play(0.05f);
        var shown = view.ProgressBar.Value;
        Assert.InRange(shown, 0.01f, 0.29f);
        view.ViewModel.UpdateProgress.Execute(0.5f, 0f, 0f);
        stage.Play(0.03f);
        Assert.InRange(view.ProgressBar.Value, shown, 0.29f);
        stage.Play(0.2f);
        Assert.Equal(0.5f, view.ProgressBar.Value);
        stage.Container.Resolve<IUINavigator>().Show<EmptyScreenViewModel>();
        Assert.False(view.Object.IsActive);
    }

    [Theory]
    [InlineData(2400f, 1080f, 0f, 1f, 2400f / 1.7777778f)]
    [InlineData(1600f, 1200f, 0.5f, 0.5f, 0f)]
    public void The_splash_covers_every_screen(float width, float height, float from, float to, float splashHeight)
    {
        using var stage = Start();
        stage.Runtime.Ui.ScreenSize = new Vector2(width, height);
        stage.Play(0.02f);
        var splash = stage.Runtime.Scenes.Find<LoadingPopupView>()!.Splash.Element;
        Assert.Equal((from, to), (splash.AnchorMin.X, splash.AnchorMax.X));
        Assert.Equal(splashHeight, splash.SizeDelta.Y, 0.1f);
        Assert.True(splash.Size.X >= splash.Canvas!.Size.X - 0.1f && splash.Size.Y >= splash.Canvas.Size.Y - 0.1f);
    }

    [Fact]
    public void The_cover_lets_the_caller_go_on_once_it_is_closed_and_a_new_request_drops_the_old_one()
    {
        using var stage = Start();
        var log = "";
        var fade = stage.Container.Resolve<IPopupProvider>().Show<FadePopupViewModel>(() => log += "covered ");
        var view = stage.Runtime.Scenes.Find<FadePopupView>()!;
        stage.Play(0.3f);
        Assert.Equal("", log);
        stage.Play(0.2f);
        fade.Show.Execute(() => log += "still ");
        fade.Hide.Execute(() => log += "dropped ");
        stage.Play(0.1f);
        fade.Show.Execute(() => log += "again ");
        stage.Play(0.5f);
        Assert.Equal("covered still again ", log);
        fade.Hide.Execute(() => log += "open");
        stage.Play(0.5f);
        Assert.Equal(("covered still again open", false), (log, view.Object.IsActive));
    }

    [Fact]
    public void The_cover_can_be_closed_again_by_whoever_waited_for_it_to_open()
    {
        using var stage = Start();
        var log = "";
        var popups = stage.Container.Resolve<IPopupProvider>();
        var fade = popups.Show<FadePopupViewModel>(null);
        stage.Play(0.5f);
        fade.Hide.Execute(() => popups.Show<FadePopupViewModel>(() => log += "covered"));
        stage.Play(1f);
        Assert.Equal(("covered", true), (log, stage.Runtime.Scenes.Find<FadePopupView>()!.Object.IsActive));
    }

    [Fact]
    public void The_cutscene_cover_is_dark_at_once_behind_whatever_hides_the_game_already()
    {
        using var stage = Start();
        var popups = stage.Container.Resolve<IPopupProvider>();
        var fade = popups.Show<CinematicFadePopupModel>();
        var group = stage.Runtime.Scenes.Find<CinematicFadePopupView>()!.ViewCanvasGroup!;
        Assert.Equal(1f, group.Opacity);
        fade.Hide.Execute(null);
        popups.Get<LoadingPopupViewModel>().Hide.Execute(null);
        var wipe = popups.Show<FadePopupViewModel>();
        stage.Play(0.6f);
        wipe.Hide.Execute(null);
        Assert.Equal(0f, group.Opacity);
        fade.Show.Execute(null);
        Assert.Equal(1f, group.Opacity);
    }

    [Fact]
    public void The_cutscene_cover_fades_while_game_time_stands_still()
    {
        using var stage = Start();
        stage.Container.Resolve<IPopupProvider>().Get<LoadingPopupViewModel>().Hide.Execute(null);
        stage.Runtime.Clock.TimeScale = 0f;
        var done = 0;
        var fade = stage.Container.Resolve<IPopupProvider>().Show<CinematicFadePopupModel>(() => done++);
        var group = stage.Runtime.Scenes.Find<CinematicFadePopupView>()!.ViewCanvasGroup!;
        stage.Play(0.25f);
        Assert.InRange(group.Opacity, 0.4f, 0.6f);
        stage.Play(0.4f);
        Assert.Equal((1f, 1), (group.Opacity, done));
        fade.Hide.Execute(null);
        stage.Play(0.7f);
        Assert.Equal((0f, true), (group.Opacity, group.Object.IsActive));
    }
}
