using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Messages;

/// <summary>The layer of labels that fly off units in a fight.</summary>
public sealed class CombatMessagesViewModel : PopupViewModelBase
{
    [CommandBinding("CreateComponent")]
    public INotifyCommand<CombatMessageViewModel> CreateMessage { get; } = new NotifyCommand<CombatMessageViewModel>();
}
