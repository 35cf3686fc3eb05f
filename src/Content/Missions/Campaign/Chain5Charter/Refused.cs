using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain5Charter;

/// <summary>
/// The last boss: Dravmor would rather duel than sign, and at dawn, as is proper. At half his health the sun comes up, and his seconds
/// join in.
/// </summary>
internal sealed class Refused : MissionDefinition
{
    private const float HalfTime = 0.5f;

    public override SpawnPointId Place => Places.MeridianPlaza.Arena();

    public override IndicatorType Indicator => IndicatorType.BossFight;

    public override bool IsBriefedOnStart => false;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    public override string Caller => Speakers.Of(DravmorDefinition.Id);

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Dawn;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        layout.Prop(props.TollBooth, new(-5f, 0f, 10f), heading: 180f);
        layout.Prop(props.TollBooth, new(5f, 0f, 10f), heading: 180f);
        layout.Prop(props.Barrier, new(0f, 0f, 10f));
        layout.Crate(new(-9f, 0f, -2f), heading: 25f);
        layout.Crate(new(9f, 0f, -2f), heading: 60f);
        layout.AtBossHealth(HalfTime, static () => VisualSetter.Instance!.SetPalette(new CityPalettes().Sunrise, duration: 12f));
        layout.Call("seconds", static progress => progress.BossHealth <= HalfTime);
        var seconds = layout.ComingFrom(new(0f, 0f, 8f), layout.Squad(Line, new(0f, 0f, 5f), heading: 180f, (2, ThugDefinition.Red)));
        return BossDuel.Between(
            layout, 0f, new DravmorOpening(), DravmorDefinition.Id, new DravmorReads(), MissionLayout.WaveAfter(HalfTime, seconds));
    }
}
