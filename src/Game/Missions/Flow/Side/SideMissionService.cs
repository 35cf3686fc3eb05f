using Skyline.Debugging;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Construction;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Missions.Flow.Side;

/// <inheritdoc cref="ISideMissionService"/>
public sealed class SideMissionService(
    SignalBus signalBus,
    TaskPump tasks,
    IMissionLoopFactory missionLoopFactory,
    IMissionsStructureConstructor missionsStructureConstructor,
    ISideMissionGenerator sideMissionGenerator,
    ISideMissionProgressService progressService,
    ISideMissionDatabase database,
    ISideMissionProgressProvider progressProvider)
    : ISideMissionService, ISideMissionInfoProvider, ISideMissionDataProvider, ISideMissionLoopProvider, IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    private Run? _run;
    private bool _isPlaying;

    public IMissionInfo? CurrentMissionInfo => _run?.Info;

    public SideMissionChainDatabaseEntry? CurrentChain => _run?.Chain;

    public SideMissionDatabaseEntry? CurrentMission => _run?.Mission;

    public IMissionLoop? CurrentMissionLoop => _run?.Loop;

    public int CurrentMissionIndex => _run is null ? 0 : progressProvider.Get().GetCompleteMissionAmount(_run.Chain.Id);

    public void Initialize() => signalBus.Subscribe<SideMissionCompleteCheatSignal>(CompleteByCheats).AddTo(_subscriptions);

    public void Dispose() => _subscriptions.Dispose();

    public async Task StartMission(SideMissionChainDatabaseEntry chain, SideMissionDatabaseEntry mission)
    {
        if (_run is not null)
        {
            throw new InvalidOperationException("Trying to start a side-mission when the previous side-mission is not destroyed");
        }

        progressService.SpawnMission(chain.Name, database.GetMissionIndex(mission));
        var info = sideMissionGenerator.GenerateMission(mission);
        var run = _run = new Run(chain, mission, info, missionLoopFactory.Create(info));
        await run.Loop.Prepare();
        if (_run != run)
        {
            return;
        }

        _isPlaying = true;
        run.Loop.OnComplete += HandleMissionLoopComplete;
        run.Loop.RestartTimer();

        // Hides the markers, so it comes before the mission shows its own.
        signalBus.Fire(new SideMissionStartedSignal(mission));
        run.Loop.Play();
        if (info.ShowMissionIndicator)
        {
            signalBus.Fire(new ShowMissionIndicatorSignal(info));
        }

        signalBus.Fire(new ShowMissionMessageSignal());
    }

    public void DestroyCurrentMission()
    {
        signalBus.Fire(new CampaignStateChangedSignal(BattleLoopState.Ended));
        if (_run is not { } run)
        {
            return;
        }

        signalBus.Fire(new HideMissionIndicatorSignal(run.Info.MissionStartPoint.ToString()));
        StopListening(run);
        tasks.Run(run.Loop.Clear(), $"Clearing the side mission {run.Mission.Name}");
        missionsStructureConstructor.DestroyMission(run.Info.MissionEnvironmentId);
        _run = null;
    }

    private static string GetFailReason(MissionType type) => type switch
    {
        MissionType.Delivery => "Timeout",
        MissionType.DefendObject => "YlvraDead",
        _ => "",
    };

    private void StopListening(Run run)
    {
        _isPlaying = false;
        run.Loop.OnComplete -= HandleMissionLoopComplete;
    }

    private void HandleMissionLoopComplete()
    {
        // A forced completion leaves the current phase running, which could complete the loop and pay the reward again.
        StopListening(_run!);
        var (chain, mission, info, loop) = _run!;
        if (loop.State == MissionState.CompleteWithSuccess)
        {
            signalBus.Fire(new SideMissionSendAnalyticsSignal(mission, loop.State, Reason: ""));
            progressService.CompleteMission(chain.Name, info.HasCompleteScreen, info.GetReward(isMissionSuccess: true));
            progressService.PrepareMetaShow(info.CompleteScreenType);
            signalBus.Fire(new SideMissionCompletedSignal(mission, ResetAnalytics: mission == chain.SideMissions[^1]));
        }
        else
        {
            signalBus.Fire(new SideMissionSendAnalyticsSignal(mission, loop.State, GetFailReason(loop.MissionType)));
            signalBus.Fire(new SideMissionFailedSignal(mission));
        }

        signalBus.Fire(new ClearDeliveryProgressSignal());
    }

    private void CompleteByCheats()
    {
        if (_isPlaying)
        {
            _run!.Loop.Complete();
        }
    }

    private sealed record Run(SideMissionChainDatabaseEntry Chain, SideMissionDatabaseEntry Mission, IMissionInfo Info, IMissionLoop Loop);
}
