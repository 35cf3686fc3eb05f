using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Dialogue;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Waves;

namespace Skyline.Missions.Flow.Types;

/// <summary>A boss who talks, fights and, once beaten, talks again.</summary>
public sealed record DialogAndBossFightMissionConfig : MissionConfig
{
    public override MissionType Type => MissionType.BossFight;

    /// <summary>Runs beside the fight; its steps hold the enemies back and release them.</summary>
    public required DialogWithEnemyPhaseConfig DialogWithEnemy { get; init; }

    public required SingleWavePhaseConfig Fight { get; init; }

    public required DelayPhaseConfig DelayAfterFight { get; init; }

    public required AcceptDialogPhaseConfig FinishMissionDialog { get; init; }
}
