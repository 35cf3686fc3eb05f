namespace Skyline.Services.Ads.Mediation;

/// <summary>
/// One advertisement on the screen. It keeps the callbacks of its own request, so that a late report never rewards a later one.
/// </summary>
internal sealed class AdShowing(Action onOver, Action<string> reload, Action<string, AdInfo, double> onPaid) : IAdShowListener
{
    public Action<string>? Shown { get; set; }

    public Action<string>? Complete { get; set; }

    public Action<string>? Close { get; set; }

    public AdFailed? Failed { get; set; }

    public void ClearCallbacks()
    {
        Shown = null;
        Complete = null;
        Close = null;
        Failed = null;
    }

    public void OnDisplayed(string adUnitId) => Shown?.Invoke(adUnitId);

    public void OnRewardReceived(string adUnitId)
    {
        if (string.IsNullOrEmpty(adUnitId))
        {
            Failed?.Invoke("", "EmptyAdUnitId");
        }
        else
        {
            Complete?.Invoke(adUnitId);
        }
    }

    public void OnHidden(string adUnitId)
    {
        onOver();
        Close?.Invoke(adUnitId);
        reload(adUnitId);
    }

    public void OnDisplayFailed(string adUnitId)
    {
        onOver();
        Failed?.Invoke(adUnitId, "DisplayFailed");
        reload(adUnitId);
    }

    public void OnRevenuePaid(string adUnitId, AdInfo adInfo, double dollars) => onPaid(adUnitId, adInfo, dollars);
}
