/*
 * Sets up the duel with Bastorn between an opening and a closing cutscene, with two waves of
 * helpers during the fight. Build dresses both banks in one loop, then passes BossDuel the waves,
 * which Stokers makes from a side given as -1 or 1.
 */
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign;

/// <summary>From a bridge, Bastorn is about to boil the canal dry; it steams already. His stokers come to help, first from one side, then from the other.</summary>
internal sealed class FullBoil : MissionDefinition
{
    public override SpawnPointId Place => Places.Bridge(3);

    public override string? Speaker => null;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        // The sign turns the set half around the centre instead of mirroring it: pipes stand at
        // (-9, -9.6) and (9, 9.6), with two barrels across from them at the same end.
        foreach (var side in new[] { -1f, 1f })
        {
            layout.Prop(layout.Props.Pipes, new(side * 9f, 0f, side * 9.6f));
            layout.Prop(layout.Props.Barrel, new(side * -8f, 0f, side * 9.6f));
            layout.Prop(layout.Props.Barrel, new(side * -9f, 0f, side * 9.2f));
            layout.Prop(layout.Props.Steam, new(0f, CityPlan.WaterHeight, side * 32f));
        }

        return BossDuel.Between(
            layout, new BastornOpening(), BastornDefinition.Id, new BastornCoolsDown(),
            MissionLayout.WaveAfter(0.4f, Stokers(layout, from: -1f)), MissionLayout.WaveAfter(0.7f, Stokers(layout, from: 1f)));
    }

    /// <summary>
    /// The sign flips position and heading together, so both squads face the middle: -1 puts two
    /// Thugs at x = -7 with heading 90, and 1 puts them at x = 7 with heading -90.
    /// </summary>
    private static ActionPoint Stokers(MissionLayout layout, float from) => layout.ComingFrom(
        new(12f * from, 0f, 0f), layout.Squad(Line, new(7f * from, 0f, 0f), -90f * from, (2, ThugDefinition.Blue)));
}
