using Skyline.Content.City.Lighting;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Waves;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Defences;

/// <summary>A defence that is written inside its chain's file: one squad a wave, each from another side.</summary>
internal sealed class InlineDefence(string id, SpawnPointId[] places, CompleteScreenType screen, params (int, UnitId)[][] squads) : Defence
{
    private const float DegreesBetweenWaves = 90f;

    public override string Id => id;

    public override SpawnPointId Place => places[0];

    public override IReadOnlyList<SpawnPointId> AllPlaces => places;

    public override CompleteScreenType RewardScreen => screen;

    public override string? Speaker => Voice;

    /// <inheritdoc cref="MissionDefinition.Speaker"/>
    public string? Voice { get; init; } = Speakers.Dispatcher;

    public Func<CityPalettes, Palette> Light { get; init; } = static palettes => palettes.Day;

    protected internal override Palette ChooseLight(CityPalettes palettes) => Light(palettes);

    protected override ITemplate ChooseDevice(MissionProps props) => props.Loudspeaker;

    protected override IWaveConfig[] BuildWaves(MissionLayout layout)
    {
        layout.Crate(new(-6f, 0f, 5f), heading: 25f);
        layout.Crate(new(6f, 0f, -5f), heading: 70f);
        return [.. squads.Select((squad, index) => Wave(From(layout, index * DegreesBetweenWaves - InView, squad)))];
    }
}
