namespace Skyline.Ui.Framework.Windows;

/// <summary>Tells which window is open.</summary>
public interface IViewInfoProvider
{
    string GetCurrentViewName();

    string GetPreviousViewName();
}
