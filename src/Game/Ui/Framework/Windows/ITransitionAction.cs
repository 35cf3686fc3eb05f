namespace Skyline.Ui.Framework.Windows;

/// <summary>Something that happens on the way from one window to another.</summary>
public interface ITransitionAction
{
    void Execute(IWindowProvider windowProvider);
}
