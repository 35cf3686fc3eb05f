namespace Skyline.Ui.Framework.Windows;

/// <summary>Knows the names of the windows that are open.</summary>
public interface IViewNavigationTrackingService
{
    /// <summary>The window opened last; when all are closed, the one closed last; "None" before there was any.</summary>
    string CurrentViewName { get; }

    /// <summary>The current window before the last change.</summary>
    string PreviousViewName { get; }

    void ShowView(string viewName);

    /// <summary>Forgets the current window; any other name is ignored.</summary>
    void HideView(string viewName);
}
