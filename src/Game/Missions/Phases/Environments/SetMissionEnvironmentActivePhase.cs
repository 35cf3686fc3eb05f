using Skyline.Missions.Flow;

namespace Skyline.Missions.Phases.Environments;

/// <summary>Whether the current mission's environment is shown.</summary>
public sealed record SetMissionEnvironmentActivePhaseConfig(bool IsEnabled) : IPhaseConfig;

/// <summary>Shows or hides the current mission's environment, if it has one.</summary>
public sealed class SetMissionEnvironmentActivePhase(SetMissionEnvironmentActivePhaseConfig config, ICurrentMissionInfoProvider missions)
    : FunctionPhase<SetMissionEnvironmentActivePhaseConfig>(config)
{
    protected override void OnEnter()
    {
        missions.CurrentMissionInfo?.MissionEnvironmentGameObject?.IsActive = Config.IsEnabled;
        CompletePhase();
    }
}
