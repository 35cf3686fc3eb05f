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
