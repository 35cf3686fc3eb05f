/*
 * Recomputes on each tick whether the player is in free play and raises OnStatusChanged only when
 * the answer flips. A mission restart forces the status to false between ticks, and the next tick
 * evaluates it afresh. Initialize subscribes to that restart, and Dispose ends the subscription.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Missions.Flow;
using Skyline.Services.Scenes;
using Skyline.Ui.Framework.Windows;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Units.States;
using Skyline.Utilities.Diagnostics;

namespace Skyline.World.FreePlay;

/// <inheritdoc cref="IFreePlayStatusProvider"/>
public sealed class FreePlayStatusProvider(
    SignalBus signalBus,
    IPlayerProvider playerProvider,
    ICurrentMissionInfoProvider currentMissionInfoProvider,
    IViewInfoProvider viewInfoProvider,
    ISceneService sceneService,
    IGameStateStorage gameStateStorage,
    IFreePlayStatusConfiguration configuration) : IFreePlayStatusProvider, IInitialize, ITick, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public event Action<bool>? OnStatusChanged;

    public bool IsFreePlay
    {
        get;
        private set
        {
            // Tick assigns the value continually; without this check listeners would be called
            // every time. Ten ticks in free play raise one event.
            if (field != value)
            {
                // Set before the event, so a handler that reads IsFreePlay gets the value it was
                // passed.
                field = value;
                DevLogs.Log($"FreePlay status changed to {value}");
                OnStatusChanged?.Invoke(value);
            }
        }
    }

    public void Initialize() => signalBus.Subscribe<MissionRestartSignal>(OnMissionRestart).AddTo(_subscriptions);

    public void Dispose() => _subscriptions.Dispose();

    public void Tick() => IsFreePlay = HasFreePlayStatus();

    private void OnMissionRestart() => IsFreePlay = false;

    private bool HasFreePlayStatus()
    {
        // These checks come first because the rest needs them: the game state is read and the
        // player's attributes are examined below. A player who is inactive or not under the
        // player's control also ends the matter here.
        if (!playerProvider.IsPlayerExist || !gameStateStorage.IsStateExists
            || playerProvider.Player is not { IsActive: true, State.Control: UnitControl.Player } player)
        {
            return false;
        }

        // During a mission its type decides. With no current mission, free play still requires an
        // active side mission chain.
        var missionAllowsIt = currentMissionInfoProvider.CurrentMissionInfo is { } mission
            ? !configuration.NotFreePlayCampaignMissionTypes.Contains(mission.Type)
            : gameStateStorage.Get().MissionChainState.IsSideMissionChainActive;
        // All conditions must hold. An empty FreePlayScenes rules out free play altogether, while
        // an empty list of mission types or views excludes nothing.
        return missionAllowsIt
            && configuration.FreePlayScenes.Contains(sceneService.CurrentSceneId)
            && !UnitUtils.HasAnyAttribute(player, configuration.NotFreePlayUnitAttributes)
            && !configuration.NotFreePlayViews.Contains(viewInfoProvider.GetCurrentViewName());
    }
}
