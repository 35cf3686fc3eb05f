using Skyline.Content.Characters.Clips;
using Skyline.Content.City.Lighting;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Stunts;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Campaign.Chain3Fog;

/// <summary>A stunt: over the market on a coat hanger, down its washing line.</summary>
internal sealed class WashingDay : MissionDefinition
{
    private static readonly PropDefinition Washing = new(static props => Laundry.CreateTemplate(SwingStunts.WashingLine, props.Paint));
    private static readonly PropDefinition StallAwning = new(static props => Awning.CreateTemplate(props.Paint));

    /// <summary>Spans the market from roof to roof.</summary>
    private static readonly PropDefinition WashingLine = new(static props =>
        props.WithoutCollider(nameof(WashingLine), MissionMeshes.WashingLine()));

    public override SpawnPointId Place => SwingStunts.WashingLine.Place;

    public override IndicatorType Indicator => IndicatorType.None;

    public override CompleteScreenType RewardScreen => CompleteScreenType.None;

    /// <summary>It is over as soon as a briefing could be read.</summary>
    public override string? Speaker => null;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Fog;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var stunt = SwingStunts.WashingLine;
        layout.StartPlayerAt(stunt.Start, stunt.Heading);
        layout.Prop(layout.Props[Washing], stunt.Start);
        layout.Prop(layout.Props[WashingLine], stunt.Start + stunt.Ride.SwingStart + stunt.Anchor);
        layout.Prop(layout.Props[StallAwning], (stunt.Start + stunt.SwingEnd + stunt.Landing) with { Y = 0f });
        return new WebIntroTutorialMissionConfig
        {
            SetCharacterConfig = new(Role.Lead),
            CinematicAnimation = Triggers.BehaviourScenario[0],
            WebIntro = stunt.CreateLesson(),
            ShowFadeScreenOnComplete = true,
        };
    }
}
