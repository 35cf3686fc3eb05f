using System.Numerics;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases.Dialogue;
using Skyline.Missions.Phases.Spawning;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Waves;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes.UnitChanges;
using Skyline.Units.Attributes;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Talks;

/// <summary>Builds the mission of a boss who talks before and after his fight.</summary>
public static class BossFights
{
    /// <summary>Bosses are taller than the people whom the shots are framed for.</summary>
    private const float Size = 1.15f;

    /// <summary>The last blow throws him, and he comes to lie. The screen is dark before his body vanishes.</summary>
    private const float SecondsToFall = 1.4f;

    /// <summary>The boss waits at the given spot, facing south, and stands there again for his last word.</summary>
    public static DialogAndBossFightMissionConfig BossFight(this MissionLayout layout, UnitId boss, Vector3 spot, Talk before, Talk after)
    {
        // Where he is put to talk, or he would jump there. The view from him to the place leads past the boss, whom his back would hide.
        layout.StartPlayerBefore(0.1f, heading: 45f);
        var squad = layout.Squad(SpawnVariantType.Single, spot, heading: 180f, (1, boss));
        var (unit, point) = (squad.GetUnitPresetByIndex(0), layout.Waypoint(spot, heading: 180f));
        return new DialogAndBossFightMissionConfig
        {
            DialogWithEnemy = new DialogWithEnemyPhaseConfig(unit, TalkSteps.Boss(before, BossDefinition.CreateFlourish(), Size)),
            Fight = new SingleWavePhaseConfig { Wave = MissionLayout.FirstWave(squad), SpawnPointId = point },
            DelayAfterFight = new DelayPhaseConfig(SecondsToFall),
            FinishMissionDialog = new AcceptDialogPhaseConfig
            {
                DialogueUnit = unit,
                UnitPosition = point,
                Interaction = LastWord(after),
                AutoStartDialogue = true,
                CompleteOnDialogueFinish = true,
            },
        };
    }

    /// <summary>The speaker is a second unit, which stays unseen until the fade has hidden the fallen one.</summary>
    private static UnitInteractionConfiguration LastWord(Talk talk)
    {
        var closing = TalkSteps.Closing(talk, Size, SetVisible(true), TalkSteps.Beaten());
        return closing with { StartActions = [SetVisible(false), .. closing.StartActions] };
    }

    private static PlaySkillAction SetVisible(bool isVisible)
    {
        var key = isVisible ? "Show" : "Hide";
        var node = new SetUnitAttributeTaskNode { Attribute = UnitAttributesUtility.Invisible, AddAttribute = !isVisible };
        return new PlaySkillAction(new ContextBasedSkillModel { Key = key, Context = new SkillGraphBuilder(key).Build([node]) });
    }
}
