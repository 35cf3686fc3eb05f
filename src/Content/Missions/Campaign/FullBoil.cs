using Skyline.Content.City;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign;

/// <summary>Bastorn is about to boil the canal dry. His stokers come to help, first from one side, then from the other.</summary>
internal sealed class FullBoil : MissionDefinition
{
    public override SpawnPointId Place => Places.GasworksYard.Arena();

    public override string? Speaker => null;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props.Pipes, new(9f, 0f, 5.5f));
        layout.Prop(layout.Props.Barrel, new(-9f, 0f, 5.5f));
        layout.Prop(layout.Props.Barrel, new(-10f, 0f, 5f));
        return BossDuel.Between(
            layout, new BastornOpening(), BastornDefinition.Id, new BastornCoolsDown(),
            MissionLayout.WaveAfter(0.4f, Stokers(layout, from: -1f)), MissionLayout.WaveAfter(0.7f, Stokers(layout, from: 1f))) with
        {
            CarMovementBlockAreaRadius = 22f,
        };
    }

    private static ActionPoint Stokers(MissionLayout layout, float from) => layout.ComingFrom(
        new(12f * from, 0f, 0f), layout.Squad(Line, new(7f * from, 0f, 0f), -90f * from, (2, ThugDefinition.Blue)));
}
