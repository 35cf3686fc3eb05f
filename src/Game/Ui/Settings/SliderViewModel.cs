/*
 * Pairs a value with its bounds for SliderView; Value is in the units of Range, not a position
 * from 0 to 1.
 */
using System.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings;

/// <summary>A setting within a range.</summary>
public sealed class SliderViewModel : ComponentViewModelBase
{
    [DataBinding("SliderValue")]
    public IReactiveProperty<float> Value { get; } = new ReactiveProperty<float>();

    /// <summary>The minimum and the maximum.</summary>
    [DataBinding("SliderRange")]
    public IReactiveProperty<Vector2> Range { get; } = new ReactiveProperty<Vector2>();
}
