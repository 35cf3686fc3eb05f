using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Respawn;
using Skyline.Ui.Rewards.Ads;
using Skyline.Units.Services;
using Skyline.Utilities.Coroutines;

namespace Skyline.Units.Player;

/// <inheritdoc cref="IReviveCharacterRequest"/>
public sealed class ReviveCharacterRequest(
    IPopupProvider popupProvider,
    IHeroesSquadService heroesSquadService,
    IPersistentHealthConfiguration persistentHealthConfiguration,
    RewardedAdProcessingUiWrapper adWrapper,
    ITimeScaleService timeScaleService) : IReviveCharacterRequest
{
    public const string DefaultPlacement = "Revive";

    private readonly CoroutineContainer _showScreenRoutine = new();
    private CharacterId? _characterToRevive;
    private Action? _firstOptionAction;
    private Action<bool>? _onAdsClick;
    private Action<string>? _onAdsSuccess;
    private bool _hasPaused;

    /// <summary>The placement under which the ad is shown and reported.</summary>
    public string AdPlacement { get; private set; } = DefaultPlacement;

    private RespawnViewModel Popup => popupProvider.Get<RespawnViewModel>(asSingle: true);

    private RespawnButtonOption Option => PlayerDeathController.GetRespawnOptionType(heroesSquadService);

    public void Reset()
    {
        Popup.Hide.Execute(null);
        Popup.Show.RemoveListener(PauseGame);
        Popup.Hide.RemoveListener(UnpauseGame);
        Popup.Retry.RemoveListener(RequestFirstOption);
        Popup.Respawn.RemoveListener(RequestAd);
        adWrapper.Dispose(invokeFailAction: true);
        _showScreenRoutine.Stop();
        _characterToRevive = null;
        _firstOptionAction = null;
        _onAdsClick = null;
        _onAdsSuccess = null;
    }

    public IReviveCharacterRequest Build(CharacterId characterToRevive)
    {
        Reset();
        Popup.Show.AddListener(PauseGame);
        Popup.Hide.AddListener(UnpauseGame);
        Popup.OptionButtonType.Value = Option;
        _characterToRevive = characterToRevive;
        return this;
    }

    public IReviveCharacterRequest SetFirstOptionAction(Action? action)
    {
        _firstOptionAction = action;
        Popup.Retry.AddListener(RequestFirstOption);
        return this;
    }

    public IReviveCharacterRequest SetPlacement(string adPlacement)
    {
        AdPlacement = adPlacement;
        return this;
    }

    public IReviveCharacterRequest SetAdsOptionAction(Action<bool>? onClick, Action<string>? onSuccess)
    {
        _onAdsClick = onClick;
        _onAdsSuccess = onSuccess;
        Popup.Respawn.AddListener(RequestAd);
        return this;
    }

    public void Start(float showScreenDelay) =>
        _showScreenRoutine.Start(CoroutineExtention.WaitAndStart(showScreenDelay, () => Popup.TryShow.Execute(null)));

    private void RequestAd()
    {
        if (!Popup.WatchAdButton.IsProcessing.Value)
        {
            adWrapper.Dispose(invokeFailAction: true);
            adWrapper.Initialize(Popup.WatchAdButton, OnClickAds, OnSuccessAds, OnFailAds, AdPlacement);
        }

        Popup.WatchAdButton.Click.Execute();
    }

    private void OnFailAds(string adUnitId, string reason) => Analytics.AdWatchFailed(adUnitId, AdPlacement, isRewarded: true, reason);

    private void OnClickAds(bool isAdReady)
    {
        Analytics.AdWatchTriggered(AdPlacement, isRewarded: true, isAdReady);
        _onAdsClick?.Invoke(isAdReady);
    }

    private void OnSuccessAds(string adUnitId)
    {
        if (_characterToRevive is not { } hero)
        {
            return;
        }

        if (Option == RespawnButtonOption.Restart && persistentHealthConfiguration.Enabled)
        {
            heroesSquadService.RestoreSquadHealth();
        }
        else
        {
            heroesSquadService.RestoreMemberHealth(hero);
        }

        Analytics.AdWatched(adUnitId, AdPlacement, isRewarded: true);
        _onAdsSuccess?.Invoke(adUnitId);
        Popup.Hide.Execute(null);
    }

    private void RequestFirstOption()
    {
        _firstOptionAction?.Invoke();
        Popup.Hide.Execute(null);
    }

    private void PauseGame(Action? onShown)
    {
        if (!_hasPaused)
        {
            _hasPaused = true;
            timeScaleService.SetTimeScale(0f);
        }
    }

    /// <summary>Hide is also called on a closed popup; an extra reset would end another caller's pause.</summary>
    private void UnpauseGame(Action? onHidden)
    {
        if (_hasPaused)
        {
            _hasPaused = false;
            timeScaleService.ResetTimeScale();
        }
    }
}
