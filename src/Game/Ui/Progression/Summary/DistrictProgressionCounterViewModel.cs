/*
 * Carries one counter's picture, name and value to DistrictProgressionCounterView, whose property
 * names the bindings repeat.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Summary;

/// <summary>One thing that a district counts.</summary>
public sealed class DistrictProgressionCounterViewModel : ComponentViewModelBase
{
    [DataBinding("Image")]
    public IReactiveProperty<Sprite?> Image { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>
    /// A localization key, which the view resolves.
    /// </summary>
    [DataBinding("Label")]
    public IReactiveProperty<string?> Label { get; } = new ReactiveProperty<string?>();

    /// <summary>
    /// A string, so whoever fills it has to format the number first.
    /// </summary>
    [DataBinding("Counter")]
    public IReactiveProperty<string?> Counter { get; } = new ReactiveProperty<string?>();
}
