using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Content.Windows.Gallery;

/// <summary>What all screens of the gallery can be asked.</summary>
internal abstract class PageViewModel : ScreenViewModelBase
{
    public IActionCommand Back { get; } = new ActionCommand();
}
