namespace Skyline.Services.Ads.Mediation;

/// <summary>Receives the events of an ad being shown.</summary>
public interface IAdShowListener
{
    void OnDisplayed(string adUnitId);

    void OnDisplayFailed(string adUnitId);

    void OnRewardReceived(string adUnitId);

    void OnHidden(string adUnitId);

    void OnRevenuePaid(string adUnitId, AdInfo adInfo, double dollars);
}
