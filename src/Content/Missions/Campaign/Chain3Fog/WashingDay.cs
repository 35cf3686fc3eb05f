using Skyline.Content.Characters.Clips;
using Skyline.Content.City.Lighting;
using Skyline.Content.Cutscenes.Shared;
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
    public override SpawnPointId Place => SwingStunts.WashingLine.Place;

    public override IndicatorType Indicator => IndicatorType.None;

    public override CompleteScreenType RewardScreen => CompleteScreenType.None;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Fog;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var stunt = SwingStunts.WashingLine;
        layout.StartPlayerAt(stunt.Start, stunt.Heading);
        layout.Prop(layout.Props.Laundry, stunt.Start);
        layout.Prop(layout.Props.WashingLine, stunt.Start + stunt.Ride.SwingStart + stunt.Anchor);
        layout.Prop(layout.Props.Awning, (stunt.Start + stunt.SwingEnd + stunt.Landing) with { Y = 0f });
        return new WebIntroTutorialMissionConfig
        {
            SetCharacterConfig = new(Role.Lead),
            CinematicAnimation = Triggers.BehaviourScenario[0],
            WebIntro = stunt.CreateLesson(),
            ShowFadeScreenOnComplete = true,
        };
    }
}
