using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Encounters.Database;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Units.Presets;

namespace Skyline.Configuration.Settings;

/// <summary>The collections of missions that the game is made of.</summary>
public sealed class LevelsGeneratorConfig
{
    public AllUnitsDatabase Units { get; init; } = new();

    /// <summary>The units that a mission may use from the campaign's beginning. Nothing reads it.</summary>
    public AllUnitsDatabase BaseAvailableUnits { get; init; } = new();

    /// <summary>At least one campaign; a saved game keeps the one it began with.</summary>
    public required List<CampaignMissionDatabase> LevelsSet { get; init; }

    public required SideMissionDatabase SideMissions { get; init; }

    public EncounterMissionDatabase Encounters { get; init; } = new();

    public bool HasLevels(string? id) => !string.IsNullOrEmpty(id) && LevelsSet.Exists(levels => levels.Id == id);

    /// <summary>The campaign of that id, else the first.</summary>
    public CampaignMissionDatabase GetLevels(string? id) => LevelsSet.Find(levels => levels.Id == id) ?? LevelsSet[0];
}
