using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain4Toll;

/// <summary>
/// Three gangs meet on the building site, one of each before the flip chart. More blues come from the west, and greens from the east.
/// </summary>
internal sealed class Merger : MissionDefinition
{
    private static readonly PropDefinition Scaffold = new(static props =>
        props.Solid(nameof(Scaffold), MissionMeshes.Scaffold(), new Vector3(8.2f, 5.5f, 1.3f)));

    public override SpawnPointId Place => Places.NorthgateYard.Arena();

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        var agenda = layout.Prop(props.Agenda, new(-2.6f, 0f, 7.6f), heading: 175f);
        layout.OnWin(
            agenda.Require<Agenda>().Adjourn,
            new WinShot(Camera: new(1.5f, 1.8f, 1f), Sight: new(-1.5f, 1.9f, 7.6f), Hero: (new(1.1f, 0f, 6f), 220f)));
        layout.Prop(props[Scaffold], new(7.6f, 0f, 7.4f), heading: 180f);
        layout.Prop(props.Pipes, new(-8f, 0f, 7f));
        layout.Prop(props.Digger, new(-13f, 0f, 6f), heading: 140f);
        layout.Prop(props.SandHeap, new(-9.8f, 0f, -3.6f));
        layout.Prop(props.SandHeap, new(14.6f, 0f, 6f));
        layout.Prop(props.Van, new(-19f, 0f, 2f));
        layout.Prop(props.Van, new(19f, 0f, 2f), heading: 180f);
        layout.Prop(props.Barrier, new(-12f, 0f, -4f));
        layout.Prop(props.Barrier, new(12f, 0f, -4f));

        // The agenda hasn't got far.
        layout.Quarrel(ThugDefinition.Blue, ThugDefinition.Green, new(-8.6f, 0f, 1.6f), heading: 40f);
        layout.Quarrel(ThugDefinition.Red, ThugDefinition.Blue, new(8.4f, 0f, 1f), heading: 250f);
        layout.Quarrel(ThugDefinition.Green, ThugDefinition.Red, new(4.6f, 0f, 4.8f), heading: 120f);
        layout.Crate(new(8f, 0f, 5.4f), heading: 15f);
        layout.Crate(new(9.6f, 0f, 5.6f), heading: 50f);
        return new FightMissionConfig
        {
            // The yard opens onto the street.
            CarMovementBlockAreaRadius = 20f,
            Waves =
            [
                FirstWave(
                    Posing(CommonAnimations.FoldArms, layout.Squad(Line, new(1.9f, 0f, 6f), heading: 200f, (1, GunnerDefinition.Pistol))),
                    Posing(CommonAnimations.Squat, layout.Squad(Line, new(-2.4f, 0f, 4f), heading: 40f, (1, ThugDefinition.Red))),
                    Posing(CommonAnimations.FoldArms, layout.Squad(Line, new(-0.6f, 0f, 2.6f), heading: 8f, (1, ThugDefinition.Blue))),
                    Posing(CommonAnimations.Squat, layout.Squad(Line, new(1.8f, 0f, 2.9f), heading: 336f, (1, ThugDefinition.Green)))),
                WaveAfter(0.75f, layout.ComingFrom(new(-22f, 0f, 2f), layout.Squad(
                    Line, new(-12f, 0f, 1f), 90f, (1, ThugDefinition.Blue), (1, PunkDefinition.Id)))),
                WaveAfter(0.85f, layout.ComingFrom(new(22f, 0f, 2f), layout.Squad(
                    Line, new(12f, 0f, 1f), 270f, (1, SwatDefinition.Id), (1, ThugDefinition.Green)))),
            ],
        };
    }
}
