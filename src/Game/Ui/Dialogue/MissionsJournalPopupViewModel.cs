using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Dialogue;

/// <summary>The overlay that announces a mission's name.</summary>
public sealed class MissionsJournalPopupViewModel : PopupViewModelBase
{
    public INotifyCommand<MissionJournalRecordDetails> ShowRecord { get; } = new NotifyCommand<MissionJournalRecordDetails>();

    public IActionCommand HideRecord { get; } = new ActionCommand();
}
