using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Battle;

/// <summary>The button that opens the district progression.</summary>
public sealed class ProgressionButtonViewModel : ComponentViewModelBase
{
    [DataBinding("IconImage")]
    public IReactiveProperty<Sprite?> IconImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("GlowImage")]
    public IReactiveProperty<Sprite?> GlowImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("IsShown")]
    public IReactiveProperty<bool> IsEnabled { get; } = new ReactiveProperty<bool>();

    /// <summary>A reward can be collected.</summary>
    [DataBinding("IsHighlighted")]
    public IReactiveProperty<bool> IsHighlighted { get; } = new ReactiveProperty<bool>();
}
