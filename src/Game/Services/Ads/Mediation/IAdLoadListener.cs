namespace Skyline.Services.Ads.Mediation;

/// <summary>Hears what has come of loading an advertisement.</summary>
public interface IAdLoadListener
{
    void OnLoaded(string adUnitId, AdInfo adInfo);

    void OnLoadFailed(string adUnitId, ErrorInfo errorInfo);
}
