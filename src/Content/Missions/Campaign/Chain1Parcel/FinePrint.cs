using System.Numerics;
using Skyline.Ai.Brains;
using Skyline.Content.City;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Defences;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Waves;

namespace Skyline.Content.Missions.Campaign.Chain1Parcel;

/// <summary>The first defence: Ylvra reads the parcel's faded label through a spyglass, and thugs come from one side at a time.</summary>
internal sealed class FinePrint : Defence
{
    public static readonly Talk Meeting = new("FinePrint.Offer", Talk.Says(Ylvra), Talk.Hero, Talk.Says(Ylvra), Accept);

    /// <summary>Its last line announces the boss of the next mission, which begins before him.</summary>
    public static readonly Talk Reading = new("FinePrint.Thanks", Talk.Says(Ylvra), Talk.Hero, Talk.Says(Ylvra), Talk.Says(Ylvra));

    public override SpawnPointId Place => Places.TinkersGreen.Arena();

    protected override Talk Offer => Meeting;

    protected override Talk Thanks => Reading;

    protected override float Seconds => 40f;

    /// <summary>He comes from the north-west.</summary>
    protected override Vector3 WaitingPlace => new(-0.4f, 0f, -0.5f);

    /// <summary>Kept easy: a player who only strikes, as many still do here, should keep about half of his health.</summary>
    protected override IBotsBrainConfig PlayerBrain => EnemyBrains.Brain(melee: 2, range: 1, cooldown: 4f);

    protected override IWaveConfig[] BuildWaves(MissionLayout layout)
    {
        layout.Crate(new(-6f, 0f, 5f), heading: 25f);
        layout.Crate(new(6f, 0f, -5f), heading: 70f);
        return
        [
            Wave(From(layout, InView, (3, ThugDefinition.Red))),
            Wave(From(layout, 290f, (3, ThugDefinition.Blue))),
            Wave(From(layout, 110f, (2, ThugDefinition.Green), (1, GunnerDefinition.Pistol))),
        ];
    }
}
