using Skyline.Content.Configuration;
using Skyline.Content.Ui;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Tests.Ui.Framework;

/// <summary>A running game with only the UI installed.</summary>
internal sealed class WindowStage : IDisposable
{
    private readonly Runtime _runtime = new(new ManualTimeSource());

    public WindowStage(ITemplate[]? screens = null, ITemplate[]? popups = null, params IInstaller[] more) => Container =
        Container.Start(
            _runtime,
            [new UIInstaller(new ScreensConfig(screens ?? []), new PopupsConfig(popups ?? []), new ComponentsConfig()), .. more]);

    /// <summary>The game's own windows, without their mediators unless an installer binds them.</summary>
    public WindowStage(Func<UiKit, WindowList> area, params IInstaller[] more)
    {
        var windows = area(new UiKit(PhraseBook.Load(), new UiIcons()));
        var popups = new PopupsConfig(windows.Popups.Select(static popup => popup.Template));
        Container = Container.Start(
            _runtime, [new UIInstaller(new ScreensConfig(windows.Screens), popups, new ComponentsConfig(windows.Components)), .. more]);
        _runtime.Frame(0f);
    }

    public Container Container { get; }

    public Runtime Runtime => _runtime;

    /// <summary>A closed window without content.</summary>
    public static Template<TView> Template<TView>(string? name = null, Action<TView>? fill = null) where TView : Component, new() =>
        new(name ?? typeof(TView).Name, () =>
        {
            var tree = new SceneObject("Window") { IsActive = false };
            tree.Add<Element>();
            var view = tree.Add<TView>();
            fill?.Invoke(view);
            return tree;
        });

    /// <summary>Opens a popup past its mediator.</summary>
    public T Show<T>() where T : class, IPopupViewModelBase, IWindowViewModelBase
    {
        var model = Container.Resolve<IPopupProvider>().Get<T>();
        model.Show.Execute(null);
        return model;
    }

    public T Find<T>() where T : class => _runtime.Scenes.FindAll<T>(includeInactive: true).Single();

    public void Play(float seconds)
    {
        for (var time = 0f; time < seconds; time += 1f / 60f)
        {
            _runtime.Frame(1f / 60f);
        }
    }

    public void Dispose()
    {
        Container.Dispose();
        _runtime.Dispose();
    }
}
