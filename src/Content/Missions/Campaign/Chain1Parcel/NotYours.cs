using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain1Parcel;

/// <summary>The first fight: three thugs in the park want the parcel, and two more run up when they are nearly beaten.</summary>
internal sealed class NotYours : MissionDefinition
{
    public override SpawnPointId Place => Places.LindenPark.Arena();

    public override bool IsBriefedOnStart => false;

    /// <summary>The hero screen opens after it, and sells the first skill.</summary>
    public override CompleteScreenType RewardScreen => CompleteScreenType.Cash;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props.Van, new(3f, 0f, 10.5f), heading: 75f);
        layout.Prop(layout.Props.Barrier, new(-4f, 0f, 8f), heading: 340f);
        layout.Crate(new(-8f, 0f, -2f), heading: 25f);
        layout.Crate(new(6f, 0f, 1f), heading: 70f);
        layout.StartPlayerAt(new(0f, 0f, -7f), heading: 0f);

        // The player first looks at the middle, where the hero's back would hide them.
        var thugs = layout.Squad(Circle, new(-3.8f, 0f, -0.8f), heading: 180f, (3, ThugDefinition.Red));
        return new CinematicFightMissionConfig
        {
            ShowHideScreen = true,
            CinematicAnimation = EntranceClips.Entrance,
            Waves =
            [
                FirstWave(thugs),
                WaveAfter(0.8f, layout.ComingFrom(new(-1.5f, 0f, 12f), layout.Squad(
                    Line, new(0f, 0f, 4f), 180f, (2, ThugDefinition.Blue)))),
            ],
        };
    }
}
