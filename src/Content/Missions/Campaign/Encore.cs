/*
 * Describes a defence mission to its base class, Defence, through overrides: where it takes place,
 * what is said before and after, which device is guarded, its time and health, and the enemies.
 * BuildWaves also dresses the arena, as it is the override that gets the layout.
 */
using Skyline.Content.City;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Defences;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Waves;

namespace Skyline.Content.Missions.Campaign;

/// <summary>Ylvra turns Dravmor's loudspeaker against him in the park, and the first Crushers come to stop the show.</summary>
internal sealed class Encore : Defence
{
    /// <summary>
    /// Ylvra alone speaks in the offer, while the thanks go back and forth: Ylvra, the hero, then
    /// Ylvra again. The number and order of speakers belong to the text under each key, so change
    /// them together.
    /// </summary>
    public static readonly Talk Meeting = new("Encore.Offer", Talk.Says(Ylvra), Accept);
    public static readonly Talk Bow = new("Encore.Thanks", Talk.Says(Ylvra), Talk.Hero, Talk.Says(Ylvra));

    public override SpawnPointId Place => Places.LindenPark.Arena();

    protected override Talk Offer => Meeting;

    protected override Talk Thanks => Bow;

    protected override float Seconds => 60f;

    protected override int Health => 550;

    protected override ITemplate ChooseDevice(MissionProps props) => props.Loudspeaker;

    protected override IWaveConfig[] BuildWaves(MissionLayout layout)
    {
        // The barriers mirror each other across the middle: 340 degrees is 20 the other way.
        layout.Prop(layout.Props.Barrier, new(-3.5f, 0f, 6f), heading: 340f);
        layout.Prop(layout.Props.Barrier, new(3.5f, 0f, 6f), heading: 20f);
        layout.Crate(new(6f, 0f, -6f), heading: 40f);
        // Three waves of three, four and two enemies. The first comes from one side, the others
        // from two opposite sides, 90 and 270 degrees, and a Crusher is in the first and the last.
        return
        [
            Wave(From(layout, 180f, (1, CrusherDefinition.Id), (2, ThugDefinition.Red))),
            Wave(From(layout, 90f, (2, ThugDefinition.Blue)), From(layout, 270f, (2, GunnerDefinition.Pistol))),
            Wave(From(layout, 270f, (1, CrusherDefinition.Id)), From(layout, 90f, (1, JockDefinition.City))),
        ];
    }
}
