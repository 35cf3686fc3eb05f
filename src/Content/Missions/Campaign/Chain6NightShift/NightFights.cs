using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Bolter;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases.Spawning;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain6NightShift;

/// <summary>The night shift's fights: each is about something that the win settles.</summary>
internal static class NightFights
{
    private static readonly PropDefinition WageBox = new(static props => props.Solid(
        nameof(Strongbox), NightMeshes.Strongbox(), new Vector3(1.7f, 1.2f, 1.1f), Strongbox.CreateFiller(props.Paint)));

    /// <summary>Stands in a picket line.</summary>
    private static readonly PropDefinition Placard = new(static props => props.WithoutCollider(nameof(Placard), NightMeshes.Placard()));

    /// <summary>A <see cref="Placard"/> for somebody's right hand.</summary>
    private static readonly PropDefinition PicketSign = new(static props =>
    {
        MeshLods placard = NightMeshes.Placard();
        return new Template<MeshRenderer>(nameof(PicketSign), () =>
        {
            // A hand's axis points up the arm.
            var sign = new SceneObject("Sign", new SceneObject(nameof(PicketSign)));
            sign.LocalPosition = Maths.Up * 0.5f;
            sign.LocalRotation = Maths.Euler(180f, 0f, 0f);
            return sign.Add(new MeshRenderer(placard, props.Paint)).Object.Parent!;
        });
    });

    public static FightMissionConfig StaffMeeting(MissionLayout layout)
    {
        AddLamps(layout);
        var agenda = layout.Prop(layout.Props.Agenda, new(-1.5f, 0f, 7f), heading: 180f);
        layout.OnWin(
            agenda.Require<Agenda>().Adjourn,
            new WinShot(Camera: new(2.6f, 1.8f, 0.4f), Sight: new(-0.4f, 1.9f, 7f), Hero: (new(2.2f, 0f, 5.4f), 220f)));
        layout.Crate(new(-7f, 0f, 7f), heading: 25f);
        layout.Crate(new(7f, 0f, -5f), heading: 60f);
        return layout.Fight(
            [(4, ThugDefinition.Red), (1, GunnerDefinition.Pistol)],
            [(2, SwatDefinition.Id)], [(1, CrusherDefinition.Id), (2, PunkDefinition.Id)]);
    }

    /// <summary>Quillon's, who gets round quickest: each guest stands in a corner of his own.</summary>
    public static FightMissionConfig LeavingParty(MissionLayout layout)
    {
        AddLamps(layout);
        SceneObject[] balloons =
        [
            layout.Prop(layout.Props.Balloons[0], new(-8f, 0f, 7f)),
            layout.Prop(layout.Props.Balloons[1], new(0f, 0f, 9f), heading: 90f),
            layout.Prop(layout.Props.Balloons[2], new(8f, 0f, 6f), heading: 200f),
        ];

        // In the end somebody does leave.
        layout.OnWin(
            () => Array.ForEach(balloons, static balloon => balloon.Add(new LiftOff())),
            new WinShot(Camera: new(1.2f, 1.2f, -5.4f), Sight: new(0.8f, 5f, 8f), Hero: (new(-1.8f, 0f, -0.6f), 15f))
            {
                Move = TownsfolkClips.Rejoice, FieldOfView = 66f,
            });
        layout.Prop(layout.Props.Camera, new(3f, 0f, -6f), heading: 335f);
        return layout.Fight(
            [
                Guest(-7.5f, -5f, ThugDefinition.Blue), Guest(7.5f, -5f, PunkDefinition.Id), Guest(-7f, 5f, JockDefinition.City),
                Guest(7f, 5f, ThugDefinition.Green), Guest(0f, 1f, ThugDefinition.Red),
            ],
            [(1, GrapplerDefinition.Id), (1, ThugDefinition.Green)], [(3, PunkDefinition.Id)]);

        ActionPoint Guest(float x, float z, UnitId kind) => Posing(
            CommonAnimations.FoldArms, layout.Squad(SpawnVariantType.Single, new(x, 0f, z), Maths.Heading(new(x, 0f, z)), (1, kind)));
    }

    /// <summary>Valdric's, whose shield is best against guns. In the end the strikers get thirty years' wages.</summary>
    public static FightMissionConfig Strike(MissionLayout layout)
    {
        AddLamps(layout);
        var loudspeaker = layout.Prop(layout.Props.Loudspeaker, new(-4f, 0f, 9f), heading: 165f);
        layout.Prop(layout.Props.Barrier, new(-5.5f, 0f, 7f), heading: 15f);
        layout.Prop(layout.Props.Barrier, new(5.5f, 0f, 7f), heading: 345f);
        (float, float, float)[] placards =
            [(-6.4f, 7.9f, 190f), (-2.3f, 8.6f, 172f), (0.2f, 9f, 184f), (2.6f, 8.5f, 170f), (5f, 8.1f, 196f)];
        foreach (var (x, z, heading) in placards)
        {
            layout.Prop(layout.Props[Placard], new(x, 0f, z), heading);
        }

        var strongbox = layout.Prop(layout.Props[WageBox], new(0.6f, 0f, 6f), heading: 180f);
        var strikers = new SceneObject("Strikers", layout.Root) { IsActive = false };
        Striker(ThugDefinition.Green, new(2.1f, 0f, 6.4f), 205f, delay: 0f);
        Striker(GunnerDefinition.Rifle, new(3.2f, 0f, 6.9f), 210f, delay: 0.25f);
        var speaker = Striker(ThugDefinition.Green, new(-2.8f, 0f, 6f), 145f, delay: 0.4f);
        speaker.Hold(layout.Props[PicketSign]);
        layout.OnWin(
            () =>
            {
                MissionProps.PutOut(loudspeaker);
                strongbox.Require<Strongbox>().PayOut();
                strikers.IsActive = true;
            },
            new WinShot(Camera: new(1.5f, 1.5f, 0.2f), Sight: new(-1.2f, 1.5f, 8.9f), Hero: (new(-1.3f, 0f, 5.9f), 125f)));
        layout.Call("wages", _ => strikers.IsActive);
        return layout.Fight(
            [
                Holding(layout.Props[PicketSign], ThugDefinition.Green, layout.Squad(
                    Line, Vector3.Zero, heading: 180f, (2, ThugDefinition.Green))),
                layout.Squad(Line, new(0f, 0f, 3.5f), heading: 180f, (2, GunnerDefinition.Rifle)),
            ],
            [(2, GunnerDefinition.Rifle)], [(1, SwatDefinition.Id), (2, GunnerDefinition.Pistol)]);

        SceneObject Striker(UnitId kind, Vector3 position, float heading, float delay)
        {
            var person = layout.Person(kind, position, heading);
            person.SetParent(strikers);
            person.Add(new Bystander(TownsfolkClips.Rejoice, TownsfolkClips.Rejoice) { Delay = delay });
            return person;
        }
    }

    /// <summary>Gromdar's, who takes the least harm in a crowd of bruisers.</summary>
    public static FightMissionConfig Noise(MissionLayout layout)
    {
        AddLamps(layout);
        var (left, right) = (
            layout.Prop(layout.Props.Loudspeaker, new(-5f, 0f, 7f), heading: 150f),
            layout.Prop(layout.Props.Loudspeaker, new(5f, 0f, 7f), heading: 210f));
        layout.OnWin(
            () =>
            {
                MissionProps.PutOut(left);
                MissionProps.PutOut(right);
            },
            new WinShot(Camera: new(1.4f, 1.6f, -1.5f), Sight: new(0f, 1.6f, 7f), Hero: (new(0.2f, 0f, 3f), 190f))
            {
                Move = TownsfolkClips.Rejoice,
            });
        return layout.Fight(
            [
                layout.Squad(SpawnVariantType.Circle, new(0f, 0f, 2f), heading: 180f, (3, ThugDefinition.Chinatown)),
                layout.Squad(SpawnVariantType.Single, new(-8f, 0f, 5f), heading: 150f, (1, ThrowerDefinition.Id)),
                layout.Squad(SpawnVariantType.Single, new(8f, 0f, 5f), heading: 210f, (1, ThrowerDefinition.Id)),
            ],
            [(2, BolterDefinition.Id)], [(2, JockDefinition.Chinatown)]);
    }

    public static FightMissionConfig FogForSale(MissionLayout layout)
    {
        AddLamps(layout);
        layout.Prop(layout.Props.GroundFog, new(0f, 0.5f, 0f));
        var still = layout.Prop(layout.Props.FogStill, new(-5f, 0f, 6.5f));
        layout.OnWin(
            () => MissionProps.PutOut(still),
            new WinShot(Camera: new(-0.2f, 1.6f, 0.6f), Sight: new(-4.3f, 1.6f, 7.7f), Hero: (new(-2f, 0f, 4.9f), 205f)));
        layout.Prop(layout.Props.Stall, new(3f, 0f, 7f), heading: 180f);
        return layout.Fight(
            [(3, ThugDefinition.Chinatown), (1, SwatDefinition.Id)], [(3, ThrowerDefinition.Id)], [(1, CrusherDefinition.Id)]);
    }

    /// <summary>Tolvark's, who is best against artillery. It hits the moon once.</summary>
    public static FightMissionConfig MoonShots(MissionLayout layout)
    {
        AddLamps(layout);
        layout.Prop(layout.Props.Telescope, new(7.4f, 0f, 3f), heading: 80f);
        layout.Prop(layout.Props.Barrel, new(-5f, 0f, 6f));
        layout.Prop(layout.Props.Barrel, new(-6f, 0f, 5.4f));

        // In the east, where whoever comes over the canal sees it.
        var moon = layout.Prop(layout.Props.Moon, new(75f, 49f, 6f), heading: 265f);
        var shots = layout.Marker("Shots", moon.LocalPosition - Maths.Up * 18f, heading: 0f);
        Fireworks.AddTo(shots);
        layout.OnWin(
            () =>
            {
                shots.IsActive = false;
                moon.Require<Moon>().Mend();
            },
            new WinShot(Camera: new(1.6f, 0.8f, 2f), Sight: new(7.5f, 2.65f, 4f), Hero: (new(6f, 0f, 4.4f), 100f)));
        layout.Call("moon", _ => !shots.IsActive);
        return layout.Fight(
            [(2, JockDefinition.Chinatown), (2, BazookaDefinition.Id)], [(2, BazookaDefinition.Id)], [(1, GrapplerDefinition.Id)]);
    }

    public static void AddLamps(MissionLayout layout)
    {
        layout.Prop(layout.Props.WorkLamp, new(-9f, 0f, 8f), heading: 130f);
        layout.Prop(layout.Props.WorkLamp, new(9f, 0f, 8f), heading: 230f);
    }
}
