using Skyline.Content.City;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using static Skyline.Content.Missions.Shared.MissionLayout;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain1Parcel;

/// <summary>A trial toll booth under the clock tower: the first pistols, then a bruiser whose baton can be taken.</summary>
internal sealed class SmallChange : MissionDefinition
{
    public override SpawnPointId Place => Places.ExchangeCourt.Arena();

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        layout.Prop(props.TollBooth, new(-9f, 0f, 6f), heading: 180f);
        layout.Prop(props.Barrier, new(-5.5f, 0f, 7f));
        layout.Prop(props.Barrier, new(1f, 0f, 8f), heading: 10f);
        layout.Prop(props.Van, new(9f, 0f, 7f), heading: 160f);
        layout.Crate(new(-7f, 0f, -4f), heading: 20f);
        layout.Crate(new(7f, 0f, -5f), heading: 65f);
        return new FightMissionConfig
        {
            Waves =
            [
                FirstWave(
                    layout.Squad(Circle, new(-5f, 0f, 2.5f), heading: 180f, (2, GunnerDefinition.Pistol)),
                    layout.Squad(Crowd, new(1f, 0f, 0f), heading: 180f, (2, ThugDefinition.Red))),
                WaveAfter(0.85f, layout.ComingFrom(
                    new(11f, 0f, 10.5f), layout.Squad(Line, new(4f, 0f, 3f), 200f, (1, JockDefinition.City), (2, ThugDefinition.Blue)))),
            ],
        };
    }
}
