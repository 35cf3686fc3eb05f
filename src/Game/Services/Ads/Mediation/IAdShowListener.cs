namespace Skyline.Services.Ads.Mediation;

/// <summary>Hears what happens to one advertisement that is shown.</summary>
public interface IAdShowListener
{
    void OnDisplayed(string adUnitId);

    void OnDisplayFailed(string adUnitId);

    void OnRewardReceived(string adUnitId);

    void OnHidden(string adUnitId);

    void OnRevenuePaid(string adUnitId, AdInfo adInfo, double dollars);
}
