using Skyline.Utilities;

namespace Skyline.Ui.Framework.Windows;

/// <inheritdoc cref="IViewNavigationTrackingService"/>
public sealed class ViewNavigationTrackingService : IViewNavigationTrackingService
{
    private const string None = "None";

    private readonly List<string> _viewNames = [];
    private string? _lastViewName;
    private string? _previousViewName;

    public string CurrentViewName => _viewNames.Count > 0 ? _viewNames[^1] : _lastViewName ?? None;

    public string PreviousViewName => _previousViewName ?? None;

    public void ShowView(string viewName)
    {
        AssertUtils.NotEmpty(viewName, nameof(viewName));
        _previousViewName = CurrentViewName;
        _lastViewName = viewName;
        _viewNames.Add(viewName);
    }

    public void HideView(string viewName)
    {
        AssertUtils.NotEmpty(viewName, nameof(viewName));
        if (viewName == CurrentViewName)
        {
            _previousViewName = _lastViewName = viewName;
            _viewNames.Remove(viewName);
        }
    }
}
