using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Ads;

/// <summary>The news bulletin that pays a reward when it is watched to its end.</summary>
public sealed class BulletinViewModel : PopupViewModelBase
{
    public IActionCommand Finished { get; } = new ActionCommand();

    public IActionCommand Leave { get; } = new ActionCommand();
}
