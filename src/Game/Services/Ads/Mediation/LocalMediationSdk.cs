namespace Skyline.Services.Ads.Mediation;

/// <summary>
/// Serves every rewarded placement with a news bulletin, which needs no network. There are no interstitials and no revenue.
/// </summary>
public sealed class LocalMediationSdk(IBulletinPresenter bulletin) : IMediationSdk
{
    private bool _isShowing;

    public string Name => "Local";

    public bool IsInitialized { get; private set; }

    public void Initialize(string? sdkKey, bool isVerboseLogging, Action<bool> onInitialized)
    {
        IsInitialized = true;
        onInitialized(true);
    }

    public void LimitDataUse()
    {
        // No data leaves this computer.
    }

    public void Load(AdKind kind, string adUnitId, IAdLoadListener listener)
    {
        // Bulletins ship with the game.
    }

    public bool IsReady(AdKind kind, string adUnitId) => kind == AdKind.Rewarded && !_isShowing;

    public void Show(AdKind kind, string adUnitId, string placement, IAdShowListener listener)
    {
        if (!IsReady(kind, adUnitId))
        {
            listener.OnDisplayFailed(adUnitId);
            return;
        }

        _isShowing = true;
        listener.OnDisplayed(adUnitId);
        bulletin.Show(isWatched =>
        {
            _isShowing = false;
            try
            {
                if (isWatched)
                {
                    listener.OnRewardReceived(adUnitId);
                }
            }
            finally
            {
                listener.OnHidden(adUnitId);
            }
        });
    }
}
