/*
 * Times three things on an opened window gallery: binding a view to a model, a frame without
 * changes, and a frame after a Box has changed colour. The constructor opens the gallery and runs
 * a frame before it looks up the Box. BindView doesn't touch the gallery; it uses a separate view
 * that only stores values.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Showroom.Gallery;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Benchmarks.Game;

/// <summary>What windows cost: binding a view, a frame in which nothing changes, and one that paints everything anew.</summary>
[MemoryDiagnoser]
public class WindowBenchmark
{
    private readonly Runtime _runtime = new();
    private readonly LoadingPopupViewModel _model = new();
    private readonly View _view = new();
    private readonly Box _box;

    public WindowBenchmark()
    {
        WindowGallery.Open(_runtime);
        _runtime.Frame(0f);
        _box = _runtime.Scenes.Find<Box>()!;
    }

    [Benchmark]
    public void BindView()
    {
        // Disposed at the end of each call, so that one call's binding context doesn't live on
        // into the next.
        using var context = BindUtility.BindView(_view, _model);
        context.Bind();
    }

    [Benchmark]
    public void FrameWithoutChanges() => _runtime.Frame(0f);

    [Benchmark]
    public void FrameThatPaintsAll()
    {
        // Switches between white and black, so that every call sets a colour different from the
        // last; setting the same one again would be no change.
        _box.Color = _box.Color == Color.White ? Color.Black : Color.White;
        _runtime.Frame(0f);
    }

    [GlobalCleanup]
    public void End() => _runtime.Dispose();

    /// <summary>
    /// Plain properties and empty methods keep a real view's work out of the measurement, which
    /// leaves the cost of binding.
    /// </summary>
    private sealed class View : IView<LoadingPopupViewModel>
    {
        public LoadingPopupViewModel ViewModel => null!;

        public Sprite? SplashImage { get; set; }

        public Sprite? LogoImage { get; set; }

        public Sprite? AdditionalLogoImage { get; set; }

        public Vector2 LogoOffset { get; set; }

        public Vector2 ProgressBarOffset { get; set; }

        public Vector2 AdditionalLogoOffset { get; set; }

        public Vector2 AdditionalLogoSize { get; set; }

        public void Bind(LoadingPopupViewModel viewModel)
        {
        }

        public void Show(Action? completeAction)
        {
        }

        public void Hide(Action? completeAction)
        {
        }
    }
}
