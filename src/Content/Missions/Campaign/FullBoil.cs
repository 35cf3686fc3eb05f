using Skyline.Content.City;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;

namespace Skyline.Content.Missions.Campaign;

/// <summary>Bastorn is about to boil the canal dry.</summary>
internal sealed class FullBoil : MissionDefinition
{
    public override SpawnPointId Place => Places.GasworksYard.Arena();

    public override string? Speaker => null;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props.Pipes, new(9f, 0f, 5.5f));
        layout.Prop(layout.Props.Barrel, new(-9f, 0f, 5.5f));
        layout.Prop(layout.Props.Barrel, new(-10f, 0f, 5f));
        return BossDuel.Between(layout, new BastornOpening(), BastornDefinition.Id, new BastornCoolsDown()) with
        {
            CarMovementBlockAreaRadius = 22f,
        };
    }
}
