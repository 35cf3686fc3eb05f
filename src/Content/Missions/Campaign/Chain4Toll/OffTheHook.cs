using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Stunts;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using static Skyline.Content.Missions.Shared.MissionLayout;

namespace Skyline.Content.Missions.Campaign.Chain4Toll;

/// <summary>A stunt on a crane's hook, and then a bridge that is closed by toll booths. They get up and fight.</summary>
internal sealed class OffTheHook : MissionDefinition
{
    public override SpawnPointId Place => SwingStunts.CraneHook.Place;

    public override bool IsBriefedOnStart => false;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var stunt = SwingStunts.CraneHook;
        layout.StartPlayerAt(stunt.Start, stunt.Heading);
        Disguise booths = new(layout.Props, size: 0.56f), office = new(layout.Props, size: 0.72f, endurance: 0.5f);
        layout.Call("booths", _ => booths.IsOut);

        // One gets away, with its family.
        var family = new SceneObject("Family", layout.Root);
        SneakOff(ThugDefinition.Blue, booths, behind: 0f);
        SneakOff(TownsfolkDefinition.Boy, new(layout.Props, size: 0.34f), behind: 1.5f);
        SneakOff(TownsfolkDefinition.Boy, new(layout.Props, size: 0.3f), behind: 2.6f);
        layout.OnWin(
            act: null,
            new WinShot(Camera: new(3.4f, 1.4f, -5.2f), Sight: new(2.3f, 1.15f, 0f), Hero: (new(-0.6f, 0f, -0.6f), 75f))
            {
                Extras = family, Move = TownsfolkClips.Beckon,
            });
        layout.Call("family", _ => family.IsActiveInScene);
        return new CinematicFightMissionConfig
        {
            CharacterInCutscene = Role.Lead,
            CinematicAnimation = Triggers.BehaviourScenario[2],
            WebIntro = stunt.CreateLesson(),
            CarMovementBlockAreaRadius = 35f,
            Waves =
            [
                FirstWave(
                    Booth(ThugDefinition.Red, -5.4f), Booth(ThugDefinition.Blue, -1.8f), Booth(ThugDefinition.Red, 1.8f),
                    Booth(ThugDefinition.Blue, 5.4f)),
                WaveAfter(0.7f, Running(booths, 3f, (3, ThugDefinition.Green))),
                WaveAfter(0.85f, Running(office, -3f, (1, JockDefinition.City)), Running(booths, 2f, (2, ThugDefinition.Red))),
            ],
        };

        void SneakOff(UnitId kind, Disguise disguise, float behind)
        {
            var way = new SceneObject("Way", family)
            {
                LocalPosition = new(10f - behind, 0f, 1.6f), LocalRotation = Maths.Euler(0f, 90f, 0f),
            };
            var person = layout.Person(kind, Vector3.Zero, heading: 0f);
            person.SetParent(way, keepWorld: false);
            person.Add(new RunUp { Distance = 7f, Speed = 1.5f });
            disguise.PutOn(person);
        }

        ActionPoint Booth(UnitId kind, float z) => booths.PutOn(Posing(
            CommonAnimations.Squat, layout.Squad(SpawnVariantType.Single, new(0f, 0f, z), heading: 270f, (1, kind))));

        ActionPoint Running(Disguise disguise, float z, params (int, UnitId)[] members) => disguise.PutOn(layout.ComingFrom(
            new(24f, 0f, z), layout.Squad(SpawnVariantType.Line, new(4f, 0f, z), heading: 270f, members)));
    }
}
