using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Bosses.Gang;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Steps;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign.Chain1Parcel;

/// <summary>The first boss: the gangs' chairman holds his meeting on the plaza.</summary>
internal sealed class OtherBusiness : MissionDefinition
{
    private static readonly Talk Before = new("OtherBusiness.Before", Chairman, Talk.Hero, Chairman, Talk.Hero, Chairman);
    private static readonly Talk After = new("OtherBusiness.After", Chairman, Talk.Hero, Chairman, Talk.Hero, Chairman, Talk.Hero);

    public override SpawnPointId Place => Places.MeridianPlaza.Arena();

    public override IndicatorType Indicator => IndicatorType.BossFight;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    private static TalkLine Chairman => Talk.Says(GangBossDefinition.Id);

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        layout.Prop(props.FlipChart, new(3f, 0f, 9f), heading: 200f);
        var loudspeaker = layout.Prop(props.TollSpeaker, new(-4f, 0f, 9.5f), heading: 165f).Require<Tirade>();
        layout.Call("loudspeaker", progress => progress.BossHealth < 0.9f && loudspeaker.IsShouting);
        layout.AtBossHealth(0f, loudspeaker.FallSilent);
        layout.Prop(props.Barrier, new(-9f, 0f, 5f), heading: 70f);
        layout.Prop(props.Barrier, new(9f, 0f, 5f), heading: 290f);
        layout.Crate(new(-8f, 0f, -4f), heading: 20f);
        layout.Crate(new(8.5f, 0f, -3f), heading: 55f);
        return layout.BossFight(GangBossDefinition.Id, new(0f, 0f, 3f), Before, After) with
        {
            SetCharacterConfig = new TrySetCharacterPhaseConfig(Role.Lead),
        };
    }
}
