using System.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Messages;

/// <summary>One reusable combat message label.</summary>
public sealed class CombatMessageViewModel : ComponentViewModelBase
{
    /// <summary>Takes the style, the value, the start point and the direction of the hit.</summary>
    [CommandBinding("Setup")]
    public INotifyCommand<MessageViewSettings, int, Vector3, Vector3> Setup { get; } =
        new NotifyCommand<MessageViewSettings, int, Vector3, Vector3>();

    /// <summary>The label is free for the next message.</summary>
    public IReactiveProperty<bool> IsPooled { get; } = new ReactiveProperty<bool>();

    [CommandBinding("StartMovement")]
    public IActionCommand Move { get; } = new ActionCommand();
}
