/*
 * Times one Runtime.Frame call with either no labels or 300 bound ones, so the difference between
 * the two runs is what idle bindings cost. Begin builds the canvas, gives every label its own View
 * and Model, and runs one frame; after that nothing writes to a model.
 */
using BenchmarkDotNet.Attributes;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Benchmarks.Game;

/// <summary>What a frame costs with labels on the screen whose bound texts don't change, beside the frame without any.</summary>
[MemoryDiagnoser]
public class BoundValuesWindowBenchmark
{
    private Runtime _runtime = null!;

    [Params(0, 300)]
    public int Values { get; set; }

    [GlobalSetup]
    public void Begin()
    {
        _runtime = new Runtime();
        var root = new SceneObject("Windows");
        root.Add<Canvas>();
        for (var index = 0; index < Values; index++)
        {
            // Ten labels make a row: index 23 is placed at x = 3 * 190 = 570 and y = 2 * 36 = 72.
            var line = new SceneObject("Value", root);
            line.Add<Element>().Pin(AnchorPoint.TopLeft, index % 10 * 190f, index / 10 * 36f, 180f, 34f);
            line.Add(new View(line.Add<Label>())).Bind(new Model { Text = { Value = $"Value {index}" } });
        }

        _runtime.Scenes.Add(root, inject: false);
        // The first frame runs here so that its work stays out of the measured ones.
        _runtime.Frame(0f);
    }

    [Benchmark]
    public void Frame() => _runtime.Frame(0f);

    [GlobalCleanup]
    public void End() => _runtime.Dispose();

    private sealed class Model : ComponentViewModelBase
    {
        [DataBinding(nameof(View.Text))]
        public IReactiveProperty<string> Text { get; } = new ReactiveProperty<string>("");
    }

    private sealed class View(Label label) : ComponentViewBase<Model>
    {
        public string Text { set => label.Text = value; }
    }
}
