using Skyline.Ai;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Missions.Flow.Types;

/// <summary>Base class of the mission types: wraps their phases in the optional hero switch and fades.</summary>
public abstract class MissionInfo(MissionBaseData data, IMissionConfig config, SceneObject? environment = null) : IMissionInfo
{
    private const float FadeDuration = 0.8f;

    public MissionFamily Family => data.MissionFamily;

    public string? Name { get; set; } = data.MissionEnvironmentName;

    public SpawnPointId MissionStartPoint => data.MissionSpawnPointId;

    public PlayerEntryPoint? PlayerEntryPoint => data.PlayerEntryPoint;

    public CompleteScreenType CompleteScreenType => data.CompleteScreenType;

    public bool HasCompleteScreen => CompleteScreenType != CompleteScreenType.None;

    public MissionEnvironmentId MissionEnvironmentId => data.MissionEnvironmentId;

    public SceneObject? MissionEnvironmentGameObject => environment;

    public bool ShowMissionNarrativeOnStart => config.ShowMissionNarrativeOnStart;

    public bool ShowMissionIndicator => config.ShowMissionIndicator;

    public IMissionNarrativeConfig? StartMissionNarrative => config.StartMissionNarrative;

    public MissionType Type => config.Type;

    public IndicatorType IndicatorType => data.IndicatorType;

    /// <summary>The enemies of one mission form a group that is named after its environment.</summary>
    protected EnemyGroupId EnemyGroupId => (EnemyGroupId)MissionEnvironmentId;

    public IEnumerable<IPhaseConfig> GetPhases()
    {
        if (config.SetCharacterConfig is { } setCharacter)
        {
            yield return setCharacter;
        }

        if (config.HideFadeScreenOnBegin)
        {
            yield return MissionScreensUtility.GetHideFadeScreenConfig(FadeDuration);
        }

        foreach (var phase in OnGetPhases())
        {
            yield return phase;
        }

        if (config.ShowFadeScreenOnComplete)
        {
            yield return MissionScreensUtility.GetShowFadeScreenConfig(FadeDuration, startOnPrepare: false);
        }
    }

    public virtual IReadOnlyList<IContent> GetReward(bool isMissionSuccess) => data.RegularReward;

    protected abstract IEnumerable<IPhaseConfig> OnGetPhases();
}
