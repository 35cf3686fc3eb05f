namespace Skyline.Ui.Framework.Windows;

/// <summary>An action that runs during a transition between two windows.</summary>
public interface ITransitionAction
{
    void Execute(IWindowProvider windowProvider);
}
