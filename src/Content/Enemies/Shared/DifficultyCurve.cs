using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Stats;

namespace Skyline.Content.Enemies.Shared;

/// <summary>How enemies grow stronger with the campaign: the same for all kinds.</summary>
internal static class DifficultyCurve
{
    private static readonly (int CampaignLevel, double Health, float Damage)[] Steps =
    [
        (1, 1.0, 1.0f),
        (8, 1.15, 1.1f),
        (16, 1.3, 1.2f),
        (24, 1.45, 1.3f),
        (32, 1.6, 1.4f),
    ];

    public static EnemyConfig Of(IEnumerable<UnitId> units, int health) => new()
    {
        Units = [.. units],
        StatSet =
        [
            .. Steps.Select((step, i) => new EnemyStatsConfig
            {
                CampaignLevel = step.CampaignLevel,
                EnemyLevel = i + 1,
                Stats =
                [
                    new(StatsUtility.BASE_HEALTH, (float)Math.Round(health * step.Health)),
                    new(StatsUtility.BASE_DAMAGE_MULTIPLIER, step.Damage),
                ],
            }),
        ],
    };
}
