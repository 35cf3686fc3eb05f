using Skyline.Content.Characters;
using Skyline.Content.City;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Missions.Flow.Encounters.Database;

namespace Skyline.Content.Missions.Encounters;

/// <summary>Turns the <see cref="EncounterRoster"/> into its database.</summary>
internal static class EncounterCatalogue
{
    private const int Cash = 150;

    public static EncounterMissionDatabase Create(MissionCatalogue missions, Cast cast)
    {
        var entities = new EncounterRoster(cast).Create().Select(encounter => new EncounterMissionDatabaseEntity
        {
            Name = encounter.Id,
            Reward = [new ResourceContent(new Cash(Cash))],
            MissionPrefab = missions.AddTemplates(encounter, MissionFamily.Encounter).Single(),
            MissionPointSet = [.. encounter.AllPlaces.Select(static place => new EncounterPoint(PrefabRotation: 0f, place))],
        });
        return new EncounterMissionDatabase { Encounters = [new EncounterMissionSceneSet(new SceneId(CityScene.Name), [.. entities])] };
    }
}
