using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>The popup that opens the first district's track.</summary>
public sealed class UnlockBusinessProgressionViewModel : PopupViewModelBase
{
    public IActionCommand Close { get; } = new ActionCommand();
}
