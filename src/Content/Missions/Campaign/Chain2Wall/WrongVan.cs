using Skyline.Content.City;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Missions.Chases;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Steps;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign.Chain2Wall;

/// <summary>The first chase: a slow van circles the park with Mrs Ombry's lunch, and is stopped by hand.</summary>
internal sealed class WrongVan : MissionDefinition
{
    public override SpawnPointId Place => Places.LindenPark;

    public override IndicatorType Indicator => IndicatorType.ChaseCar;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var chases = layout.Props.Chases;
        return chases.Create(chases.Van, ChaseRoute.AroundLindenPark, policeCars: 1) with
        {
            SetCharacterConfig = new TrySetCharacterPhaseConfig(new CharacterId("Velkar")),
            CutsceneAfterChase = new StolenLunch().Phase,
        };
    }
}
