using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Interactions;

/// <summary>The prompt to talk to or use what the hero stands at.</summary>
public sealed class InteractionsPopupViewModel : PopupViewModelBase
{
    public IReactiveProperty<string> InteractionButtonLabel { get; } = new ReactiveProperty<string>("");

    [CommandBinding("SetActiveButton")]
    public INotifyCommand<bool> SetActiveButton { get; } = new NotifyCommand<bool>();

    public IActionCommand InteractionClick { get; } = new ActionCommand();
}
