using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Pedestrians;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using Skyline.Ui.Hud;
using Skyline.Utilities.Randomness;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Encounters;

/// <summary>
/// The encounters. A corner's point lies on the pavement, with the building to its north-east and the kerb 1.3 to 3.1 m to its south and west.
/// </summary>
internal sealed class EncounterRoster(Cast cast)
{
    private const float TrafficDistance = 14f;

    public MissionDefinition[] Create() =>
    [
        .. AtCorners(StreetGang.Business),
        .. AtCorners(StreetGang.Chinatown),
        Encounter(nameof(Lookouts), EncounterPlaces.Roofs, Lookouts),
    ];

    private static InlineMission Encounter(string id, SpawnPointId[] places, Func<MissionLayout, MissionConfig> build) =>
        new(id, IndicatorType.Encounter, places, build) { Voice = null };

    private static FightMissionConfig StreetFight(params ActionPoint[] squads) =>
        new() { CarMovementBlockAreaRadius = TrafficDistance, Waves = [MissionLayout.FirstWave(squads)] };

    private static FightMissionConfig BreakIn(MissionLayout layout, StreetGang gang)
    {
        layout.Prop(layout.Props.Van, new(5f, 0f, -5.5f), heading: 90f);
        layout.Crate(new(3f, 0f, 0.2f), heading: 10f);
        layout.Crate(new(4.4f, 0f, -0.2f), heading: 35f);
        return StreetFight(
            layout.Squad(Circle, new(-6f, 0f, -6f), heading: 45f, (3, gang.Rival)),
            layout.Squad(SpawnVariantType.Single, new(0f, 0f, -6f), heading: 225f, (1, gang.Bruiser)));
    }

    private static FightMissionConfig Quarrel(MissionLayout layout, StreetGang gang)
    {
        layout.Crate(new(-6f, 0f, -2f), heading: 30f);
        return StreetFight(
            layout.Squad(Line, new(-4.5f, 0f, -7f), heading: 270f, (3, gang.Thug)),
            layout.Squad(Line, new(-8f, 0f, -7f), heading: 90f, (3, gang.Rival)));
    }

    private static FightMissionConfig Roadblock(MissionLayout layout, StreetGang gang)
    {
        layout.Prop(layout.Props.Barrier, new(-5.5f, 0f, 1f));
        layout.Prop(layout.Props.Barrier, new(1f, 0f, -5.5f), heading: 90f);
        layout.Prop(layout.Props.Barrel, new(-7.6f, 0f, 1f));
        return StreetFight(layout.Squad(Circle, new(-6f, 0f, -6f), heading: 225f, (3, gang.Thug), (2, gang.Shooter)));
    }

    private static FightMissionConfig Lookouts(MissionLayout layout)
    {
        layout.Prop(layout.Props.Telescope, new(5f, 0f, 6f), heading: 40f);
        layout.Crate(new(-5f, 0f, 5f), heading: 20f);
        return StreetFight(layout.Squad(Circle, Vector3.Zero, heading: 0f, (1, GunnerDefinition.Rifle), (2, ThugDefinition.Green)));
    }

    private MissionDefinition[] AtCorners(StreetGang gang)
    {
        var corners = EncounterPlaces.Corners(gang.District);
        return [At(nameof(Mugging), Mugging), At(nameof(BreakIn), BreakIn), At(nameof(Quarrel), Quarrel), At(nameof(Roadblock), Roadblock)];

        InlineMission At(string name, Func<MissionLayout, StreetGang, MissionConfig> build) =>
            Encounter($"{gang.District}{name}", corners, layout => build(layout, gang));
    }

    private FightMissionConfig Mugging(MissionLayout layout, StreetGang gang)
    {
        var victim = new SceneObject("Victim", layout.Root) { LocalRotation = Maths.Euler(0f, 225f, 0f) };
        var model = cast.Pedestrians[RandomServiceProvider.GetDefault().Range(0, PedestrianModels.Count), gang.District];
        model.AttachTo(victim, cast[TownsfolkDefinition.Banker].Animations).SetTrigger(TownsfolkClips.HandsUp);
        return StreetFight(layout.Squad(Line, new(-4f, 0f, -4f), heading: 45f, (3, gang.Thug)));
    }
}
