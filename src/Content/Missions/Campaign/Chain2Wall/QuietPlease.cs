using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain2Wall;

/// <summary>Loudspeakers praise the toll at the temple's stairs until they are struck, or those who want it praised are.</summary>
internal sealed class QuietPlease : MissionDefinition
{
    public override SpawnPointId Place => Places.HeronTemple.Arena();

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        (Vector3 Position, float Heading)[] poles =
            [(new(-9.5f, 0f, 10.5f), 145f), (new(6.5f, 0f, 11.5f), 195f), (new(-12.2f, 0f, 0.8f), 90f)];
        Tirade[] tirades = [.. poles.Select(pole => layout.Prop(props.TollSpeaker, pole.Position, pole.Heading).Require<Tirade>())];
        Bystander[] listeners =
            [Listener(TownsfolkDefinition.Cook, 4.2f), Listener(TownsfolkDefinition.Boy, 5.5f), Listener(TownsfolkDefinition.Mother, 6.8f)];
        Array.ForEach(tirades, tirade => tirade.Silenced += () =>
        {
            if (!tirades.Any(static each => each.IsShouting))
            {
                Array.ForEach(listeners, static listener => listener.React());
            }
        });
        layout.OnWin(
            () => Array.ForEach(tirades, static tirade => tirade.FallSilent()),
            new WinShot(Camera: new(-3.2f, 1.9f, 6.2f), Sight: new(-10f, 1.5f, 6.2f), Hero: (new(-7.6f, 0f, 7.9f), 250f)));
        layout.Call("quiet", _ => !tirades.Any(static tirade => tirade.IsShouting));
        layout.Prop(props.Van, new(11f, 0f, -4f), heading: 15f);
        layout.Crate(new(-7f, 0f, -4f), heading: 30f);
        layout.Crate(new(9f, 0f, 3f), heading: 5f);
        return new FightMissionConfig
        {
            Waves =
            [
                FirstWave(layout.Squad(Crowd, new(0f, 0f, 7.5f), heading: 180f, (1, ThrowerDefinition.Id), (3, ThugDefinition.Chinatown))),
                WaveAfter(
                    0.75f,
                    layout.ComingFrom(new(-11f, 0f, 18f), layout.Squad(
                        SpawnVariantType.Single, new(-5f, 0f, 4f), 120f, (1, ThrowerDefinition.Id))),
                    layout.ComingFrom(new(11f, 0f, 18f), layout.Squad(
                        Line, new(7f, 0f, 5f), 240f, (2, ThugDefinition.Chinatown)))),
                WaveAfter(0.9f, layout.ComingFrom(new(11f, 0f, 18f), layout.Squad(
                    Line, new(2f, 0f, 8f), 180f, (1, JockDefinition.Chinatown), (1, ThugDefinition.Chinatown)))),
            ],
        };

        // Beside the fight, between two of the horns.
        Bystander Listener(UnitId person, float z) => layout.Person(person, new(-10f, 0f, z), heading: 95f)
            .Add(new Bystander(CommonAnimations.CoverEars, TownsfolkClips.Rejoice));
    }
}
