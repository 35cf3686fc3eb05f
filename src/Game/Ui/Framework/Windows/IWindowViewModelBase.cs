using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Framework.Windows;

/// <summary>The commands that open and close a window. The argument is called when the window has followed; it may be missing.</summary>
public interface IWindowViewModelBase
{
    /// <summary>Opens the view; executed by the window's mediator.</summary>
    INotifyCommand<Action?> Show { get; }

    /// <summary>Asks the window's mediator to open it.</summary>
    INotifyCommand<Action?> TryShow { get; }

    INotifyCommand<Action?> Hide { get; }

    IActionCommand MakeVisible { get; }

    /// <summary>Takes the open window out of sight and use, without closing it.</summary>
    IActionCommand MakeInvisible { get; }
}
