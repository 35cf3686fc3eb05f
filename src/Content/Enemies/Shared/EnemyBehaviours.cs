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

    public static EnemyBehaviourConfig Boss(EnemyMovementTacticSettings tactics, float cooldown, params SkillsSeriesConfig[] series) =>
        Create(BotGroupUtility.Boss, tactics, cooldown, series);

    private static EnemyBehaviourConfig Create(
        BotGroupId group, EnemyMovementTacticSettings tactics, float cooldown, SkillsSeriesConfig[] series) => new()
        {
            GroupId = group,
            AttackSeriesCooldown = cooldown,
            MovementTactics = tactics,
            EnemyBehaviourConfiguration = EnemyPerception.Create(),
            Series = [.. series],
        };
}
