namespace Skyline.Services.Ads.Mediation;

/// <summary>Shows the city's news bulletin, which stands in for a rewarded ad.</summary>
public interface IBulletinPresenter
{
    /// <summary>The callback learns whether the player stayed to the end.</summary>
    void Show(Action<bool> onClosed);
}
