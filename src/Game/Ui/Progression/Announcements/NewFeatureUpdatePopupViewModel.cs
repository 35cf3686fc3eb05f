using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>The popup that presents district progression to a player with an older saved game.</summary>
public sealed class NewFeatureUpdatePopupViewModel : PopupViewModelBase
{
    public IActionCommand Back { get; } = new ActionCommand();

    public IActionCommand LookAtFeatureClick { get; } = new ActionCommand();
}
