using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Contents;
using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Encounters;

/// <summary>One spawned encounter: its status follows the player's distance and its mission loop.</summary>
internal sealed class Encounter(
    SignalBus signalBus,
    IEncounterMissionConfiguration configuration,
    IMissionLoop missionLoop,
    IMissionInfo missionInfo,
    Vector3 missionPosition,
    bool isFromHeroSense)
{
    private EncounterAnalyticStatus _analyticStatus;
    private double _skipTime;
    private double? _activateTime;

    public IMissionLoop MissionLoop => missionLoop;

    public IMissionInfo MissionInfo => missionInfo;

    public EncounterStatus Status { get; private set; }

    public bool CanTick => Status is EncounterStatus.Initialize or EncounterStatus.Active or EncounterStatus.Accept;

    private static Clock Clock => Runtime.Current.Clock;

    private int MillisecondsFromActivation => (int)((Clock.UnscaledTime - _activateTime) * 1000 ?? 0);

    public void Tick(Vector3 playerPosition)
    {
        var distance = Vector3.Distance(playerPosition, missionPosition);
        switch (Status)
        {
            case EncounterStatus.Initialize:
                Activate();
                break;
            case EncounterStatus.Active:
                TickActive(distance);
                break;
            case EncounterStatus.Accept when distance >= configuration.EncounterFailDistance:
                SetStatus(EncounterAnalyticStatus.FailByDistance);
                break;
            case EncounterStatus.Accept when missionLoop.State is MissionState.CompleteWithSuccess or MissionState.CompleteWithFail:
                SetStatus(EncounterAnalyticStatus.Complete);
                break;
        }
    }

    /// <summary>Does nothing once the encounter has ended: its results may be on the screen.</summary>
    public void SetStatus(EncounterAnalyticStatus status)
    {
        if (!CanTick || status == _analyticStatus)
        {
            return;
        }

        if (status.ToEncounterStatus() != Status)
        {
            Status = status.ToEncounterStatus();
            signalBus.Fire(new EncounterStatusChangedSignal(missionInfo, Status));
        }

        _analyticStatus = status;
        signalBus.Fire(new EncounterAnalyticSignal(status, MillisecondsFromActivation, missionInfo));
    }

    public IReadOnlyList<IContent> GetReward() => missionInfo.GetReward(missionLoop.State == MissionState.CompleteWithSuccess);

    private void Activate()
    {
        SetStatus(isFromHeroSense ? EncounterAnalyticStatus.ActiveByHeroSense : EncounterAnalyticStatus.ActiveByTimer);
        _skipTime = Clock.GameTime + configuration.EncounterSkipTime;
        _activateTime = Clock.UnscaledTime;
        missionLoop.Play();
    }

    private void TickActive(float distance)
    {
        if (distance <= configuration.EncounterAcceptanceDistance)
        {
            SetStatus(EncounterAnalyticStatus.Accept);
        }

        if (distance >= configuration.EncounterSkipDistance)
        {
            SetStatus(EncounterAnalyticStatus.SkipByDistance);
        }
        else if (Clock.GameTime >= _skipTime)
        {
            SetStatus(EncounterAnalyticStatus.SkipByTime);
        }
    }
}
