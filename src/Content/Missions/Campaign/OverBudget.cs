using Skyline.Content.City;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Biggy;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;

namespace Skyline.Content.Missions.Campaign;

/// <summary>Biggy defends his wall, which then falls.</summary>
internal sealed class OverBudget : MissionDefinition
{
    public override SpawnPointId Place => Places.FerrySquare.Arena();

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    public override string? Speaker => null;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props.Barrier, new(12f, 0f, 5f), heading: 90f);
        layout.Prop(layout.Props.Barrier, new(12f, 0f, -5f), heading: 90f);
        layout.Prop(layout.Props.Pipes, new(4f, 0f, 12f));
        return BossDuel.Between(layout, new BiggyOpening(), BiggyDefinition.Id, new WallFalls());
    }
}
