namespace Skyline.Services.Ads.Mediation;

/// <summary>Receives the result of loading an ad.</summary>
public interface IAdLoadListener
{
    void OnLoaded(string adUnitId, AdInfo adInfo);

    void OnLoadFailed(string adUnitId, ErrorInfo errorInfo);
}
