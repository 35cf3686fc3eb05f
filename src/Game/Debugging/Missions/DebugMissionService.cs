/*
 * Runs a debug fight as an async task in answer to signals from the bus. A create signal first
 * raises the abort flag, which StartMissionLoop polls, so that a fight already running is torn
 * down before another is built. The destroy cheat, a mission restart, a campaign scene reload and
 * a failed revive raise the same flag. Nothing is heard until Initialize has subscribed, and
 * Dispose drops those subscriptions.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Units.Player;

namespace Skyline.Debugging.Missions;

/// <summary>Runs one debug fight at a time, beside the campaign.</summary>
public sealed class DebugMissionService(SignalBus signalBus, TaskPump tasks, IPlayerProvider players, IDebugMissionGenerator generator)
    : IInitialize, IDisposable
{
    private const float EnemySpawnOffset = 5f;
    private const float AbortDelay = 0.2f;
    private const float RemovalDelay = 2f;

    private readonly DisposableGroup _subscriptions = new();
    private bool _isAbortRequested;
    private bool _isRunning;

    public void Initialize()
    {
        signalBus.Subscribe<CreateDebugMissionCheatSignal>(CreateDebugMission).AddTo(_subscriptions);
        signalBus.Subscribe<DestroyDebugMissionCheatSignal>(DestroyDebugMission).AddTo(_subscriptions);
        signalBus.Subscribe<MissionRestartSignal>(DestroyDebugMission).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionReloadSceneSignal>(DestroyDebugMission).AddTo(_subscriptions);
        signalBus.Subscribe<RevivePlayerFailSignal>(DestroyDebugMission).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private void CreateDebugMission(CreateDebugMissionCheatSignal signal) =>
        tasks.Run(CreateMissionAsync(signal.UnitGroups), "Running the debug mission");

    private void DestroyDebugMission() => _isAbortRequested = true;

    private async Task CreateMissionAsync(IReadOnlyList<DebugMissionUnitGroup> unitGroups)
    {
        // The running fight, if there is one, gets 0.2 seconds to see the flag and clear itself
        // away; the flag is then lowered so that it doesn't end the new fight.
        _isAbortRequested = true;
        await tasks.Delay(AbortDelay);
        _isAbortRequested = false;
        // The request is dropped, not queued, when the old fight is still there or no hero exists.
        if (_isRunning || players.Player is not { IsExist: true, Body: var body })
        {
            return;
        }

        var mission = generator.CreateMission(body.Position + body.Forward * EnemySpawnOffset, unitGroups);
        _isRunning = true;
        try
        {
            await StartMissionLoop(mission);
        }
        finally
        {
            // Reset even when the loop throws, as a stale _isRunning would refuse later requests.
            _isAbortRequested = false;
            _isRunning = false;
        }
    }

    private async Task StartMissionLoop(DebugMissionData mission)
    {
        var loop = mission.MissionLoop;
        await loop.Prepare();
        loop.Play();
        await tasks.Until(() => loop.State != MissionState.InProgress || _isAbortRequested);
        if (players.Player is { IsExist: true } player)
        {
            player.Health.Restore();
        }

        // A fight that ended by itself stays for 2 more seconds; an aborted one goes at once.
        if (!_isAbortRequested)
        {
            await tasks.Delay(RemovalDelay);
        }

        await loop.Clear();
        mission.MissionEnvironment.Object.Destroy();
    }
}
