using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Showroom.Gallery;

/// <summary>Commands shared by all gallery screens.</summary>
internal abstract class PageViewModel : ScreenViewModelBase
{
    public IActionCommand Back { get; } = new ActionCommand();
}
