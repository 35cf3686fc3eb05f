using Skyline.Content.City.Lighting;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Campaign.Chain5Charter;

/// <summary>Mrs Ombry owns up.</summary>
internal sealed class Sender : MissionDefinition
{
    public override SpawnPointId Place => Confession.Quay;

    public override IndicatorType Indicator => IndicatorType.None;

    public override CompleteScreenType RewardScreen => CompleteScreenType.None;

    public override string? Speaker => null;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Evening;

    protected internal override MissionConfig Build(MissionLayout layout) => new TimelineMissionConfig(new Confession().Phase);
}
