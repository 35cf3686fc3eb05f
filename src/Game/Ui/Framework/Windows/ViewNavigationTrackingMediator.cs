namespace Skyline.Ui.Framework.Windows;

/// <summary>The base of mediators that report their window as open and closed, under their own class's name.</summary>
public abstract class ViewNavigationTrackingMediator(IViewNavigationTrackingService viewNavigationTrackingService) : IViewMediator
{
    public virtual void Enable() => viewNavigationTrackingService.ShowView(GetType().Name);

    public virtual void Disable() => viewNavigationTrackingService.HideView(GetType().Name);
}
