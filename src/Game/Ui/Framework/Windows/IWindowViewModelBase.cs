using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Framework.Windows;

/// <summary>The commands that open and close a window. Their argument is an optional completion callback.</summary>
public interface IWindowViewModelBase
{
    /// <summary>Opens the view; executed by the window's mediator.</summary>
    INotifyCommand<Action?> Show { get; }

    /// <summary>Asks the window's mediator to open it.</summary>
    INotifyCommand<Action?> TryShow { get; }

    INotifyCommand<Action?> Hide { get; }

    IActionCommand MakeVisible { get; }

    /// <summary>Hides the open window and blocks its input without closing it.</summary>
    IActionCommand MakeInvisible { get; }
}
