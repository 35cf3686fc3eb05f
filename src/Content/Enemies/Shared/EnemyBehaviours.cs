using Skyline.Ai;
using Skyline.Ai.Groups;
using Skyline.Ai.Series;
using Skyline.Ai.Tactics;

namespace Skyline.Content.Enemies.Shared;

/// <summary>Builds the behaviour of a kind of enemy from its tactics, its rest between attacks, and its attack series.</summary>
public static class EnemyBehaviours
{
    public static EnemyBehaviourConfig Melee(EnemyMovementTacticSettings tactics, float cooldown, params SkillsSeriesConfig[] series) =>
        Create(BotGroupUtility.Melee, tactics, cooldown, series);

    public static EnemyBehaviourConfig Ranged(EnemyMovementTacticSettings tactics, float cooldown, params SkillsSeriesConfig[] series) =>
        Create(BotGroupUtility.Range, tactics, cooldown, series);

    /// <summary>His helpers come to where the duel began, and must hear of it wherever it has moved to.</summary>
    public static EnemyBehaviourConfig Boss(EnemyMovementTacticSettings tactics, float cooldown, params SkillsSeriesConfig[] series) =>
        Create(BotGroupUtility.Boss, tactics, cooldown, series, alertDistance: 40f);

    private static EnemyBehaviourConfig Create(
        BotGroupId group, EnemyMovementTacticSettings tactics, float cooldown, SkillsSeriesConfig[] series,
        float alertDistance = 16f) => new()
        {
            GroupId = group,
            AttackSeriesCooldown = cooldown,
            MovementTactics = tactics,
            EnemyBehaviourConfiguration = EnemyPerception.Create(alertDistance),
            Series = [.. series],
        };
}
