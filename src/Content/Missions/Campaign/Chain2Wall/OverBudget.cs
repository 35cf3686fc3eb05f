using Skyline.Content.City;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Biggy;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign.Chain2Wall;

/// <summary>Biggy defends his wall, which then falls.</summary>
internal sealed class OverBudget : MissionDefinition
{
    public override SpawnPointId Place => Places.FerrySquare.Arena();

    public override IndicatorType Indicator => IndicatorType.BossFight;

    public override string? Speaker => null;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        // His building site, which keeps the fight away from the clock tower.
        var props = layout.Props;
        foreach (var (prop, x, z, heading) in new[]
        {
            (props.Pipes, -8.5f, -18f, 90f), (props.SandHeap, -8.5f, -13.4f, 0f), (props.Pipes, -8.5f, -9f, 90f),
            (props.Barrier, -8.5f, -4.8f, 90f), (props.Barrier, -8.2f, -2f, 80f), (props.Digger, -10f, 5f, 120f),
            (props.Barrier, -2.6f, 5f, 0f), (props.Pipes, 1.6f, 5.2f, 0f), (props.SandHeap, 6.2f, 5.4f, 0f), (props.Barrier, 9.6f, 5f, 5f),
            (props.Barrier, 13f, -3f, 90f), (props.Barrier, 13f, -14f, 90f),
        })
        {
            layout.Prop(prop, new(x, 0f, z), heading);
        }

        return BossDuel.Between(layout, 90f, new BiggyOpening(), BiggyDefinition.Id, new WallFalls());
    }
}
