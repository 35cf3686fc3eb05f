using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Dialogue;

/// <summary>The overlay that shows radio messages during play.</summary>
public sealed class DialoguePopupViewModel : PopupViewModelBase
{
    public INotifyCommand<MessageDetails> ShowMessage { get; } = new NotifyCommand<MessageDetails>();

    public IActionCommand HideMessage { get; } = new ActionCommand();
}
