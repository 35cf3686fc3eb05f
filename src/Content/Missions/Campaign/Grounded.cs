/*
 * Sets up the duel with Sirrowe on a roof, between an opening and a closing cutscene, after
 * placing a few props at the edge of the arena.
 */
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Sirrowe;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;

namespace Skyline.Content.Missions.Campaign;

/// <summary>Sirrowe forbids all flying from her roof.</summary>
internal sealed class Grounded : MissionDefinition
{
    public override SpawnPointId Place => Places.Roof(93).Arena();

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    public override string? Speaker => null;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        // The two loudspeakers are a mirrored pair, turned 30 degrees to either side of 180 so
        // that both point in towards the fight.
        layout.Prop(layout.Props.Loudspeaker, new(-9f, 0f, 11f), heading: 150f);
        layout.Prop(layout.Props.Loudspeaker, new(9f, 0f, 11f), heading: 210f);
        layout.Prop(layout.Props.Telescope, new(11f, 0f, -10f), heading: 120f);
        return BossDuel.Between(layout, new SirroweOpening(), SirroweDefinition.Id, new SirroweLands());
    }
}
