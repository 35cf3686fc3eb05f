using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Enemies.Bosses.Biggy;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Enemies.Bosses.Gang;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Chases;
using Skyline.Content.Missions.Defences;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Stunts;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Units.Props;

namespace Skyline.Content.Missions.Campaign.Chain6NightShift;

/// <summary>
/// What follows the ending: one fight, then a chain that repeats, whose missions are drawn from several layouts and places. A shift lasts
/// from dusk to dawn, and Dravmor runs the radio.
/// </summary>
internal static class NightShift
{
    private static readonly string Dispatcher = Speakers.Of(DravmorDefinition.Id);

    public static MissionDefinition CreateFirst() => new NightMission(
        "FirstNight", IndicatorType.Fight, [Places.MeridianPlaza.Arena()],
        (null, LayOutFirstNight))
    {
        Light = static palettes => palettes.Evening,
    };

    public static MissionDefinition[] Create() =>
    [
        new NightMission(
            "NightBrawl", IndicatorType.Fight, Arenas(Places.TinkersGreen, Places.ExchangeCourt, Places.Roof(80)),
            ("meeting", NightFights.StaffMeeting), ("party", NightFights.LeavingParty), ("strike", NightFights.Strike))
        {
            Light = static palettes => palettes.Evening,
        },

        // One place only: a delivery's stops don't move with its start.
        new NightMission(
            "NightPost", IndicatorType.Delivery, [Places.FerrySquare],
            ("soup", NightSoup.Build), ("moon", ShowMoon), ("parcel", NightParcel.Build)),

        // No tower hides the fireworks in the south-west of this roof.
        new NightMission(
            "NightView", IndicatorType.ReachPoint, [Places.Roof(105)],
            ("lift", static layout =>
            {
                AddFireworks(layout);
                return new ReachPointMissionConfig { DetectDistance = DeliveryAssets.Reach, SpawnPointIndicators = [DeliveryAssets.Ring] };
            }),
            ("crane", static layout =>
            {
                AddFireworks(layout);

                // The crane as seen from this roof.
                var stunt = SwingStunts.CraneHook;
                layout.StartPlayerAt(new(75.2f, -16.6f, 213.5f), stunt.Heading);
                return new CinematicReachPointMissionConfig
                {
                    CharacterInCutscene = Role.Lead,
                    CinematicAnimation = Triggers.BehaviourScenario[2],
                    WebIntro = stunt.CreateLesson(),
                    ReachPointConfig = MissionLayout.Arrival(Places.Roof(105), DeliveryAssets.Reach),
                };
            })),
        new NightMission(
            "NightDrive", IndicatorType.ChaseCar, [Places.FerrySquare, Places.LindenPark, Places.MeridianPlaza],
            ("booth", StolenBooth), ("supper", SupperTime), ("letters", UnansweredPost)),
        new InlineDefence(
            "NightWatch", Arenas(Places.TinkersGreen, Places.LindenPark, Places.CarpGarden), CompleteScreenType.Skills,
            [(3, ThugDefinition.Red)], [(2, PunkDefinition.Id)], [(1, JockDefinition.City), (1, GunnerDefinition.Pistol)])
        {
            Voice = Dispatcher,
            Light = static palettes => palettes.Night,
        },
        new NightMission(
            "NightMarket", IndicatorType.Fight, Arenas(Places.HeronTemple, Places.WillowGarden, Places.CarpGarden),
            ("noise", NightFights.Noise), ("fog", NightFights.FogForSale), ("moon", NightFights.MoonShots)),
        new NightMission(
            "NightBoss", IndicatorType.BossFight, Arenas(Places.MeridianPlaza, Places.FerrySquare, Places.LindenPark),
            ("agenda", static layout => Rematch(layout, GangBossDefinition.Id, layout.Props.Agenda)),
            ("wall", static layout => Rematch(layout, BiggyDefinition.Id, layout.Props.Digger)),
            ("tea", static layout => Rematch(layout, BastornDefinition.Id, layout.Props.Pipes)))
        {
            Screen = CompleteScreenType.Cases,
            Light = static palettes => palettes.Dawn,
        },
    ];

    /// <summary>To a cat, from four roofs. From the last one it looks as big as she wishes.</summary>
    private static DeliveryMissionConfig ShowMoon(MissionLayout layout)
    {
        var roof = Places.Roof(119);
        var sky = layout.Marker("Sky", Vector3.Zero, heading: 0f);
        sky.Add(new PlacedAtSpawnPoint(roof));
        var moon = layout.Prop(layout.Props.Moon, new(48f, 26f, 62f), heading: 218f);
        moon.SetParent(sky);
        moon.LocalScale = new Vector3(36f);
        moon.IsActive = false;
        var seat = layout.Marker("Seat", new(0.9f, 0f, -0.3f), heading: 38f);
        seat.Add(new PlacedAtSpawnPoint(roof));
        layout.OnWin(
            () => moon.IsActive = true,
            new WinShot(Camera: new(-1.6f, 0.7f, -3f), Sight: new(0.7f, 1.15f, 0f), Hero: (Vector3.Zero, 38f)) { Place = roof });
        layout.Call("moon", _ => moon.IsActive);
        layout.StartPlayerBefore(7f, heading: 10f);
        return DeliveryAssets.Timed(Places.FerrySquare, seconds: 130f, Places.Roof(94), Places.Roof(107), Places.Roof(120), roof)
            .Carrying(Cargo.Cat).HandingOver(seat, new(0f, 0.25f, 0f));
    }

    private static void AddFireworks(MissionLayout layout)
    {
        var fireworks = Fireworks.AddTo(layout.Marker("Sky", new(-36f, 0f, -36f), heading: 0f), size: 4f);
        layout.OnWin(
            fireworks.Finish,
            new WinShot(Camera: new(3.6f, 1.5f, 2.85f), Sight: new(0f, 2.6f, 0f), Hero: (new(2.1f, 0f, -0.3f), 225f))
            {
                FieldOfView = 60f,
            });
        layout.Call("fireworks", _ => fireworks.IsFinishing);
    }

    private static FightMissionConfig Rematch(MissionLayout layout, UnitId boss, ITemplate keepsake)
    {
        layout.Prop(keepsake, new(0f, 0f, 8f), heading: 180f);
        return layout.Duel(boss);
    }

    private static ChaseCarMissionConfig StolenBooth(MissionLayout layout)
    {
        var booth = layout.Props.Chases.Booth;
        Arrest.AddTo(layout, booth, TownsfolkDefinition.MeterReader, call: "booth");
        return layout.Props.Chases.Create(booth, ChaseRoute.TwoBridges);
    }

    private static ChaseCarMissionConfig UnansweredPost(MissionLayout layout)
    {
        var limousine = layout.Props.Chases.Limousine;
        var boot = new SceneObject("Boot", Arrest.AddTo(layout, limousine, TownsfolkDefinition.Banker, call: "letters"))
        {
            LocalPosition = new(0f, 0.9f, limousine.Length * -0.5f), LocalRotation = Maths.Euler(-50f, 180f, 0f),
        };
        boot.Add(new ParticleEffect(GetawayLoads.Letters));
        return layout.Props.Chases.Create(limousine, ChaseRoute.AroundLindenPark, policeCars: 4);
    }

    private static ChaseCarMissionConfig SupperTime(MissionLayout layout)
    {
        var soup = layout.Props.Chases.Soup;
        var supper = Arrest.AddTo(layout, soup, TownsfolkDefinition.Courier, call: "supper");
        (UnitId, Vector3, float)[] guests =
        [
            (TownsfolkDefinition.Cook, new(4.9f, 0f, -4.2f), 235f), (TownsfolkDefinition.Mother, new(5.3f, 0f, -2.6f), 225f),
            (TownsfolkDefinition.Boy, new(4.5f, 0f, -6.6f), 250f), (TownsfolkDefinition.Monk, new(-2.2f, 0f, -3.6f), 150f),
        ];
        foreach (var (guest, position, heading) in guests)
        {
            var person = layout.Person(guest, position, heading);
            person.SetParent(supper);
            person.Add(new Bystander(TownsfolkClips.Rejoice, TownsfolkClips.Rejoice) { Period = 1.8f });
            person.Hold(layout.Props.Spoon);
        }

        return layout.Props.Chases.Create(soup, ChaseRoute.PastTheMarket);
    }

    private static SpawnPointId[] Arenas(params SpawnPointId[] places) => [.. places.Select(static place => place.Arena())];

    /// <summary>Dravmor gives it over the radio, and it is played by night unless it chooses another light.</summary>
    private sealed class NightMission : InlineMission
    {
        public NightMission(
            string id, IndicatorType indicator, SpawnPointId[] places, params (string?, Func<MissionLayout, MissionConfig>)[] layouts)
            : base(id, indicator, places, layouts)
        {
            Voice = Dispatcher;
            Light = static palettes => palettes.Night;
        }
    }

    private static MissionConfig LayOutFirstNight(MissionLayout layout)
    {
        // On its side, on the roof of the van.
        layout.Prop(layout.Props.Van, new(4f, 0f, 11.5f), heading: 75f);
        var booth = layout.Prop(layout.Props.TollBooth, new(2.6f, 3.4f, 11.1f));
        booth.LocalRotation = Maths.Euler(90f, 75f, 0f);
        layout.OnWin(
            () => booth.Get<BreakableObject>()?.TakeHit(new DamageObject()),
            new WinShot(Camera: new(-1.4f, 1.6f, 2.6f), Sight: new(1.4f, 2.3f, 11f), Hero: (new(-1.7f, 0f, 7f), 45f)));
        layout.Prop(layout.Props.Barrier, new(-3f, 0f, 11f), heading: 20f);
        NightFights.AddLamps(layout);
        return layout.Fight(
            [(3, ThugDefinition.Red), (1, JockDefinition.City)],
            [(1, SwatDefinition.Id), (1, GunnerDefinition.Pistol)], [(1, CrusherDefinition.Id)]);
    }
}
