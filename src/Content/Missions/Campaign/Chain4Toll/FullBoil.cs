using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Rendering.Effects;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign.Chain4Toll;

/// <summary>
/// From a bridge, Bastorn is about to boil the canal dry. It boils up as he loses health, and calms down when he is beaten. His stokers
/// come to help, first from one side, then from the other.
/// </summary>
internal sealed class FullBoil : MissionDefinition
{
    private static readonly PropDefinition Boil = new(static _ => BoilingWater.CreateTemplate());

    public override SpawnPointId Place => Places.Bridge(3);

    public override IndicatorType Indicator => IndicatorType.BossFight;

    public override string? Speaker => null;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        foreach (var side in new[] { -1f, 1f })
        {
            layout.Prop(layout.Props.Pipes, new(side * 9f, 0f, side * 9.6f));
            layout.Prop(layout.Props.Barrel, new(side * -8f, 0f, side * 9.6f));
            layout.Prop(layout.Props.Barrel, new(side * -9f, 0f, side * 9.2f));

            // They keep the duel on the bridge.
            for (var lane = -2; lane <= 2; lane++)
            {
                layout.Prop(layout.Props.Barrier, new(side * 21f, 0f, lane * 2.6f), heading: 90f);
            }
        }

        foreach (var (index, share) in new[] { 1f, 1f, 0.9f, 0.66f, 0.5f, 0.33f }.Index())
        {
            foreach (var side in new[] { -1f, 1f })
            {
                var boil = layout.Prop(layout.Props[Boil], new((index * 2 % 6 - 2.5f) * 7f * side, CityPlan.WaterHeight, side * 22f));
                boil.IsActive = false;
                layout.AtBossHealth(share, () => boil.IsActive = true);
            }
        }

        layout.AtBossHealth(0f, () =>
        {
            List<ParticleEffect> steam = [];
            layout.Root.CollectInChildren(steam);
            steam.ForEach(static effect => effect.EmissionScale = 0f);
        });

        return BossDuel.Between(
            layout, 90f, new BastornOpening(), BastornDefinition.Id, new BastornCoolsDown(),
            MissionLayout.WaveAfter(0.4f, Stokers(layout, 2, from: -1f)), MissionLayout.WaveAfter(0.7f, Stokers(layout, 3, from: 1f)));
    }

    private static ActionPoint Stokers(MissionLayout layout, int count, float from) => layout.ComingFrom(
        new(12f * from, 0f, 0f), layout.Squad(SpawnVariantType.Line, new(7f * from, 0f, 0f), -90f * from, (count, ThugDefinition.Blue)));
}
