using Skyline.Content.City.Lighting;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Shared;

/// <summary>A mission that is written inside its chain's file. Each time it is placed, one layout and one place are drawn.</summary>
internal class InlineMission(
    string id, IndicatorType indicator, SpawnPointId[] places, params (string? Name, Func<MissionLayout, MissionConfig> Build)[] layouts)
    : MissionDefinition
{
    public InlineMission(string id, IndicatorType indicator, SpawnPointId[] places, Func<MissionLayout, MissionConfig> build)
        : this(id, indicator, places, (null, build))
    {
    }

    public override string Id => id;

    public override SpawnPointId Place => places[0];

    public override IReadOnlyList<SpawnPointId> AllPlaces => places;

    public override IndicatorType Indicator => indicator;

    public override CompleteScreenType RewardScreen => Screen;

    public override string? Speaker => Voice;

    public override string Caller => CallerVoice;

    public CompleteScreenType Screen { get; init; } = CompleteScreenType.Skills;

    /// <inheritdoc cref="MissionDefinition.Speaker"/>
    public string? Voice { get; init; } = Speakers.Dispatcher;

    /// <inheritdoc cref="MissionDefinition.Caller"/>
    public string CallerVoice { get; init; } = Speakers.Dispatcher;

    public Func<CityPalettes, Palette> Light { get; init; } = static palettes => palettes.Day;

    protected internal override IReadOnlyList<(string? Name, Func<MissionLayout, MissionConfig> Build)> Variants => layouts;

    protected internal override Palette ChooseLight(CityPalettes palettes) => Light(palettes);

    protected internal override MissionConfig Build(MissionLayout layout) => layouts[0].Build(layout);
}
