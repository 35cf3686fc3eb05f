namespace Skyline.Ui.Framework.Windows;

/// <inheritdoc cref="IViewInfoProvider"/>
public sealed class ViewInfoProvider(IViewNavigationTrackingService viewNavigationTrackingService) : IViewInfoProvider
{
    public string GetCurrentViewName() => viewNavigationTrackingService.CurrentViewName;

    public string GetPreviousViewName() => viewNavigationTrackingService.PreviousViewName;
}
