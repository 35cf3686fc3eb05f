/*
 * Defines the missions played after the story: CreateFirst makes the single opening fight, and
 * Create makes the chain that repeats. Most entries in the chain are an InlineMission with a name,
 * an indicator, a list of places and one or more functions that build a layout. Brawl and Post
 * make such functions from enemies or stops, and Arenas turns places into their arenas. Nothing is
 * put into a scene until one of those functions is called with a MissionLayout.
 */
using Skyline.Content.City;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Bolter;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Enemies.Bosses.Biggy;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Enemies.Bosses.Gang;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Chases;
using Skyline.Content.Missions.Defences;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using static Skyline.Content.City.Planning.District;

namespace Skyline.Content.Missions.Campaign;

/// <summary>
/// What follows the ending: one fight, then a chain that repeats, whose missions are drawn from several layouts and places. A shift lasts
/// from dusk to dawn, and Dravmor runs the radio.
/// </summary>
internal static class NightShift
{
    /// <summary>
    /// Looked up once, when the class is first used, and then shared as the voice of every mission
    /// here.
    /// </summary>
    private static readonly string Dispatcher = Speakers.Of(DravmorDefinition.Id);

    /// <summary>
    /// Each call makes a new mission. It has one place and one layout, so unlike the chain it
    /// offers no variety.
    /// </summary>
    public static MissionDefinition CreateFirst() => new InlineMission(
        "FirstNight", IndicatorType.Fight, [Places.MeridianPlaza.Arena()],
        static layout =>
        {
            layout.Prop(layout.Props.TollBooth, new(1.2f, 0f, 7f), heading: 160f);
            layout.Prop(layout.Props.Barrier, new(-2f, 0f, 8f), heading: 20f);
            layout.Prop(layout.Props.Van, new(8f, 0f, 10.5f), heading: 65f);
            // Three waves, of four, three and three enemies; the first argument is the opening
            // wave and the rest are reinforcements.
            return layout.Fight(
                [(3, ThugDefinition.Red), (1, JockDefinition.City)],
                [(2, SwatDefinition.Id), (1, GunnerDefinition.Pistol)], [(1, CrusherDefinition.Id), (2, ThugDefinition.Blue)]);
        })
    {
        // Light is a function, so the palette is picked only once the palettes are at hand.
        Voice = Dispatcher,
        Light = static palettes => palettes.Evening,
    };

    /// <summary>
    /// The order matters: the light runs from Evening in the first entry through Night to Dawn at
    /// the boss, so a new mission needs a light that fits its position. Each call builds a new
    /// array with new missions. Places and layouts are separate lists, so a layout must not count
    /// on one particular place unless, as with NightPost, the list holds only that one.
    /// </summary>
    public static MissionDefinition[] Create() =>
    [
        new InlineMission(
            "NightBrawl", IndicatorType.Fight, Arenas(Places.ExchangeCourt, Places.TinkersGreen, Places.Roof(80)),
            Brawl([(4, ThugDefinition.Red), (1, GunnerDefinition.Rifle)], [(2, SwatDefinition.Id)], [(3, PunkDefinition.Id)]),
            Brawl([(3, ThugDefinition.Blue), (2, JockDefinition.City)], [(1, GrapplerDefinition.Id)], [(3, GunnerDefinition.Pistol)]),
            Brawl([(5, ThugDefinition.Green)], [(1, CrusherDefinition.Id)], [(1, BazookaDefinition.Id), (2, PunkDefinition.Id)]))
        {
            Voice = Dispatcher,
            Light = static palettes => palettes.Evening,
        },

        // One place only: a delivery's stops don't move with its start.
        new InlineMission(
            "NightPost", IndicatorType.Delivery, [Places.FerrySquare],
            Post(100f, Places.Bridge(2), Places.Alley(Chinatown, 84), Places.Alley(Chinatown, 96), Places.Alley(Chinatown, 109)),
            Post(110f, Places.Roof(94), Places.Roof(107), Places.Roof(120), Places.Roof(119)),
            Post(115f, Places.Alley(Business, 71), Places.Alley(Business, 57), Places.Alley(Business, 43), Places.Alley(Business, 55)))
        {
            // Screen is set here and on NightBoss, and NightWatch passes the same value to its
            // constructor; the other missions in the chain keep the default.
            Screen = CompleteScreenType.Cases,
            Voice = Dispatcher,
            Light = static palettes => palettes.Night,
        },
        new InlineMission(
            "NightView", IndicatorType.ReachPoint, [Places.Roof(92), Places.Roof(104), Places.Roof(105)],
            static _ => new ReachPointMissionConfig { DetectDistance = DeliveryAssets.Reach, SpawnPointIndicators = [DeliveryAssets.Ring] })
        {
            Voice = Dispatcher,
            Light = static palettes => palettes.Night,
        },
        new InlineMission(
            "NightDrive", IndicatorType.ChaseCar, [Places.LindenPark, Places.MeridianPlaza, Places.FerrySquare],
            static layout => layout.Props.Chases.Create(layout.Props.Chases.Booth, ChaseRoute.TwoBridges),
            static layout => layout.Props.Chases.Create(layout.Props.Chases.Coupe, ChaseRoute.NorthAvenues),
            static layout => layout.Props.Chases.Create(layout.Props.Chases.Limousine, ChaseRoute.AroundLindenPark))
        {
            Voice = Dispatcher,
            Light = static palettes => palettes.Night,
        },
        new InlineDefence(
            "NightWatch", Arenas(Places.TinkersGreen, Places.LindenPark, Places.CarpGarden), CompleteScreenType.Cases,
            [(3, ThugDefinition.Red)], [(2, PunkDefinition.Id)], [(1, JockDefinition.City), (1, GunnerDefinition.Pistol)])
        {
            Voice = Dispatcher,
            Light = static palettes => palettes.Night,
        },
        new InlineMission(
            "NightMarket", IndicatorType.Fight, Arenas(Places.HeronTemple, Places.WillowGarden, Places.CarpGarden),
            Brawl([(4, ThugDefinition.Chinatown), (1, ThrowerDefinition.Id)], [(3, BolterDefinition.Id)], [(2, JockDefinition.Chinatown)]),
            Brawl([(3, ThugDefinition.Chinatown), (2, SwatDefinition.Id)], [(2, ThrowerDefinition.Id)], [(1, CrusherDefinition.Id)]),
            Brawl([(2, JockDefinition.Chinatown), (3, PunkDefinition.Id)], [(2, BazookaDefinition.Id)], [(1, GrapplerDefinition.Id)]))
        {
            // The fifth and last mission in a row lit by Night; the next one brings Dawn.
            Voice = Dispatcher,
            Light = static palettes => palettes.Night,
        },
        new InlineMission(
            "NightBoss", IndicatorType.BossFight, Arenas(Places.MeridianPlaza, Places.FerrySquare, Places.LindenPark),
            static layout => layout.Duel(GangBossDefinition.Id),
            static layout => layout.Duel(BiggyDefinition.Id),
            static layout => layout.Duel(BastornDefinition.Id))
        {
            Screen = CompleteScreenType.Cases,
            Voice = Dispatcher,
            Light = static palettes => palettes.Dawn,
        },
    ];

    /// <summary>
    /// Used for fights and the defence. The delivery, the viewpoints and the chases pass their
    /// places as they are.
    /// </summary>
    private static SpawnPointId[] Arenas(params SpawnPointId[] places) => [.. places.Select(static place => place.Arena())];

    /// <summary>
    /// Ignores the layout, since the stops are fixed places. The start is fixed as well and must
    /// match the only place listed for NightPost. The time is for the whole round: 100 seconds over
    /// four stops leaves 25 for each.
    /// </summary>
    private static Func<MissionLayout, MissionConfig> Post(float seconds, params SpawnPointId[] stops) =>
        _ => DeliveryAssets.Timed(Places.FerrySquare, seconds, stops);

    /// <summary>
    /// Returns a function that remembers the enemies and does its work when called, so each brawl
    /// places its own props. The reinforcements are waves in order: the first NightBrawl layout
    /// opens with five enemies, followed by two and then three. With none given, the array is empty
    /// and only the first wave is passed on.
    /// </summary>
    private static Func<MissionLayout, MissionConfig> Brawl((int, UnitId)[] first, params (int, UnitId)[][] reinforcements) => layout =>
    {
        // The same barrier and crates serve every brawl, at any of its places, so their positions
        // have to suit all of those arenas.
        layout.Prop(layout.Props.Barrier, new(0f, 0f, 8f));
        layout.Crate(new(-7f, 0f, 7f), heading: 25f);
        layout.Crate(new(7f, 0f, -5f), heading: 60f);
        return layout.Fight(first, reinforcements);
    };
}
