/*
 * Carries an on/off state to its view and presses back through Click, which leaves IsEnable
 * unchanged until a listener writes it.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings;

/// <summary>An on/off setting.</summary>
public sealed class SettingsToggleViewModel : ComponentViewModelBase
{
    [DataBinding("IsEnable")]
    public IReactiveProperty<bool> IsEnable { get; } = new ReactiveProperty<bool>();

    public IActionCommand Click { get; } = new ActionCommand();
}
