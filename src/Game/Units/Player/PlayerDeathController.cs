using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;
using Skyline.Units.Events;
using Skyline.Utilities.Coroutines;

namespace Skyline.Units.Player;

/// <summary>Handles the player's death: shows the respawn options and runs the chosen one.</summary>
public sealed class PlayerDeathController(
    SignalBus signalBus,
    IPlayerProvider playerProvider,
    IHeroesSquadService heroesSquadService,
    IReviveCharacterRequest reviveCharacterRequest) : IInitialize, IDisposable
{
    private const float ShowScreenDelay = 3.5f;

    private readonly CoroutineContainer _offer = new();
    private readonly DisposableGroup _subscriptions = new();
    private bool _hasFallen;

    /// <summary>The respawn options for the squad's state.</summary>
    public static RespawnButtonOption GetRespawnOptionType(IHeroesSquadService squad) =>
        squad.Members.All(static member => member.HealthNormalized.Value <= 0f) ? RespawnButtonOption.Restart
        : squad.SelectedMember.HealthNormalized.Value > 0f ? RespawnButtonOption.Continue
        : RespawnButtonOption.SelectAliveCharacter;

    public static string GetAdsPlacement() => ReviveCharacterRequest.DefaultPlacement;

    public void Initialize()
    {
        playerProvider.Subscribe<UnitDeathSignal>(OnPlayerDead);
        playerProvider.OnSpawnPlayer += FollowPlayer;
        signalBus.Subscribe<MissionRestartSignal>(WithdrawOffer).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        playerProvider.Unsubscribe<UnitDeathSignal>(OnPlayerDead);
        playerProvider.OnSpawnPlayer -= FollowPlayer;
        _subscriptions.Dispose();
        _offer.Stop();
    }

    /// <summary>The mission goes on once a fallen hero gets up or somebody takes his place, also without the offer.</summary>
    private void FollowPlayer(IUnit player)
    {
        ContinueLevel();
        player.DeathHandler.OnRevive += ContinueLevel;
    }

    /// <summary>Deferred until the other listeners have run: the squad must register the death first.</summary>
    private void OnPlayerDead()
    {
        _hasFallen = true;
        _offer.Start(CoroutineExtention.WaitForEndOfFrameAndStart(OfferRespawn));
    }

    private void WithdrawOffer()
    {
        _hasFallen = false;
        _offer.Stop();
        reviveCharacterRequest.Reset();
    }

    private void OfferRespawn() => reviveCharacterRequest
        .Build(heroesSquadService.SelectedMember.CharacterId)
        .SetFirstOptionAction(GetRespawnOptionAction(GetRespawnOptionType(heroesSquadService)))
        .SetAdsOptionAction(null, RequestContinueResult)
        .SetPlacement(GetAdsPlacement())
        .Start(ShowScreenDelay);

    private Action GetRespawnOptionAction(RespawnButtonOption respawnButtonOption) => respawnButtonOption switch
    {
        RespawnButtonOption.Restart => RequestAgainClick,
        RespawnButtonOption.SelectAliveCharacter => RequestSelectAliveClick,
        RespawnButtonOption.Continue => ContinueLevel,
        _ => throw new ArgumentOutOfRangeException(nameof(respawnButtonOption), respawnButtonOption, null),
    };

    private void RequestAgainClick()
    {
        heroesSquadService.RestoreSquadHealth();
        WithdrawOffer();
        signalBus.Fire(new RevivePlayerFailSignal());
    }

    private void RequestSelectAliveClick()
    {
        heroesSquadService.TrySelectFirstAliveMember();
        ContinueLevel();
    }

    private void RequestContinueResult(string adUnitId) => playerProvider.Player!.DeathHandler.Revive();

    private void ContinueLevel()
    {
        if (_hasFallen)
        {
            WithdrawOffer();
            signalBus.Fire(new CampaignMissionContinueSignal());
        }
    }
}
