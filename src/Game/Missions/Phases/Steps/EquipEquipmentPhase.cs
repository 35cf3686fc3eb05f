using System.Collections;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Steps;

/// <summary>An item that the player wears for the rest of the mission.</summary>
public sealed record EquipEquipmentPhaseConfig(EquipmentId EquipmentId) : IPhaseConfig;

/// <summary>Equips the player with an item until the mission is cleared.</summary>
public sealed class EquipEquipmentPhase(EquipEquipmentPhaseConfig config, IPlayerProvider playerProvider)
    : FunctionPhase<EquipEquipmentPhaseConfig>(config)
{
    public override IEnumerator Clear()
    {
        yield return null;
        if (playerProvider.IsPlayerExist)
        {
            playerProvider.Player!.Equipment.Remove(Config.EquipmentId);
        }

        yield return base.Clear();
    }

    protected override void OnEnter()
    {
        playerProvider.Player!.Equipment.Equip(Config.EquipmentId);
        CompletePhase();
    }
}
