using Skyline.Content.City;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Missions.Chases;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign.Chain5Charter;

/// <summary>Dravmor's armoured limousine flees down the avenues, without Dravmor in it.</summary>
internal sealed class NotAtHome : MissionDefinition
{
    public override SpawnPointId Place => Places.ExchangeCourt;

    public override IndicatorType Indicator => IndicatorType.ChaseCar;

    public override bool IsBriefedOnStart => false;

    protected internal override MissionConfig Build(MissionLayout layout) =>
        layout.Props.Chases.Create(layout.Props.Chases.Limousine, ChaseRoute.ExchangeAvenues, policeCars: 3) with
        {
            ShowHideScreen = true,
            EntryCutscenePhase = new LimousineLeaves().Phase,
            ShowFadeScreen = true,
            DestroyCar = true,
            CutsceneAfterChase = new NobodyHome().Phase,
        };
}
