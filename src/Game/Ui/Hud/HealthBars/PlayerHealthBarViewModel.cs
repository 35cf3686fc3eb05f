/*
 * Holds what PlayerHealthBarView shows of the hero, linked by binding names that must match the
 * view's members. Values flow to the view when they are set.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.HealthBars;

/// <summary>The current hero's portrait, health and power.</summary>
public sealed class PlayerHealthBarViewModel : ComponentViewModelBase
{
    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>From 0 to 1.</summary>
    [DataBinding("Health")]
    public IReactiveProperty<float> Health { get; } = new ReactiveProperty<float>();

    /// <summary>From 0 to 1.</summary>
    [DataBinding("Power")]
    public IReactiveProperty<float> Power { get; } = new ReactiveProperty<float>();

    /// <summary>
    /// Runs the view's Reset, which resets the bar directly and does not go through the Health
    /// setter, so nothing blinks.
    /// </summary>
    [CommandBinding("Reset")]
    public IActionCommand Reset { get; } = new ActionCommand();
}
