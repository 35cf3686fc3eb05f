using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Content.Windows.Gallery;

/// <summary>The two answers to whether the player really wants to go.</summary>
internal sealed class QuestionViewModel : PopupViewModelBase
{
    public IActionCommand Stay { get; } = new ActionCommand();

    public IActionCommand Leave { get; } = new ActionCommand();
}
