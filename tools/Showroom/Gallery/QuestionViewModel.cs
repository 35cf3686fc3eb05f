using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Showroom.Gallery;

/// <summary>The two answers of the quit confirmation.</summary>
internal sealed class QuestionViewModel : PopupViewModelBase
{
    public IActionCommand Stay { get; } = new ActionCommand();

    public IActionCommand Leave { get; } = new ActionCommand();
}
