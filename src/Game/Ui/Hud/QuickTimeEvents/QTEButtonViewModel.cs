using System.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.QuickTimeEvents;

/// <summary>One button of a quick-time event.</summary>
public sealed class QTEButtonViewModel : ComponentViewModelBase
{
    /// <summary>Whether taps are wanted.</summary>
    [DataBinding("IsActiveTap")]
    public IReactiveProperty<bool> IsActiveTap { get; } = new ReactiveProperty<bool>();

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>The action whose keys press the button.</summary>
    [DataBinding("InputAction")]
    public IReactiveProperty<string> InputAction { get; } = new ReactiveProperty<string>("");

    [DataBinding("Position")]
    public IReactiveProperty<Vector2> Position { get; } = new ReactiveProperty<Vector2>();

    [DataBinding("Progress")]
    public IReactiveProperty<float> Progress { get; } = new ReactiveProperty<float>();

    [DataBinding("Visibility")]
    public IReactiveProperty<float> Visibility { get; } = new ReactiveProperty<float>();

    public IActionCommand Click { get; } = new ActionCommand();

    public INotifyCommand<QTEButtonState> SetButtonState { get; } = new NotifyCommand<QTEButtonState>();

    /// <summary>Takes whether the step was won.</summary>
    [CommandBinding("PlayFinalAnimation")]
    public INotifyCommand<bool> PlayCompleteAnimation { get; } = new NotifyCommand<bool>();
}
