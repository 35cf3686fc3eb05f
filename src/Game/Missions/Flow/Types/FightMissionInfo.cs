using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Traffic;
using Skyline.Missions.Phases.Waves;
using Skyline.World.TrafficLights;

namespace Skyline.Missions.Flow.Types;

/// <summary>A placed fight: the player's equipment, then the waves.</summary>
public sealed class FightMissionInfo(MissionBaseData data, FightMissionConfig fight) : MissionInfo(data, fight)
{
    protected override IEnumerable<IPhaseConfig> OnGetPhases()
    {
        foreach (var item in fight.Equipment)
        {
            yield return new EquipEquipmentPhaseConfig(item);
        }

        yield return new AddCarMovementBlockAreaPhaseConfig(MissionStartPoint, fight.CarMovementBlockAreaRadius);
        if (fight.SetTrafficLightsToRed)
        {
            yield return new SetStateTrafficLightsPhaseConfig(TrafficLightState.Stop);
        }

        yield return new WavesPhaseConfig(
            fight.Waves, fight.BotsBrainConfig, EnemyGroupId, fight.FightProgressToCompletePhase, MissionStartPoint);
        if (fight.InteractionConfig is { } interaction)
        {
            yield return interaction;
        }

        if (fight.ResetTrafficLights)
        {
            yield return new ResetTrafficLightsPhaseConfig();
        }
    }
}
