using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Framework.Windows;

/// <summary>What the view models of screens and popups have in common.</summary>
public abstract class WindowViewModelBase : ViewModelBase, IWindowViewModelBase
{
    [CommandBinding("Show")]
    public INotifyCommand<Action?> Show { get; } = new NotifyCommand<Action?>();

    public INotifyCommand<Action?> TryShow { get; } = new NotifyCommand<Action?>();

    [CommandBinding("Hide")]
    public INotifyCommand<Action?> Hide { get; } = new NotifyCommand<Action?>();

    [CommandBinding("MakeVisible")]
    public IActionCommand MakeVisible { get; } = new ActionCommand();

    [CommandBinding("MakeInvisible")]
    public IActionCommand MakeInvisible { get; } = new ActionCommand();
}
