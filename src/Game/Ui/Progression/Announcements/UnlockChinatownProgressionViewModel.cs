using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>The popup that opens Chinatown's track.</summary>
public sealed class UnlockChinatownProgressionViewModel : PopupViewModelBase
{
    public IActionCommand Close { get; } = new ActionCommand();
}
