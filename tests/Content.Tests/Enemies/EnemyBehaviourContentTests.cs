using Skyline.Ai.Brains;
using Skyline.Ai.Groups;
using Skyline.Content.Configuration;
using Skyline.TestSupport;

namespace Skyline.Content.Tests.Enemies;

public sealed class EnemyBehaviourContentTests : GameTest
{
    /// <summary>Neither mistake shows in play until the enemy has noticed the hero.</summary>
    [Fact]
    public void Every_enemy_has_a_group_that_gets_tokens_and_a_tactic_set()
    {
        var assets = ConfigurationAssets.Create();
        BrainConfig[] brains = [assets.BotsConfig.PlayerTargetBrainConfig, assets.BotsConfig.NeutralTargetBrainConfig];
        var enemies = assets.LevelsGenerator.Units.Units.Where(static unit => unit.BehaviourConfig is not null).ToList();

        Assert.NotEmpty(enemies);
        Assert.All(enemies, enemy =>
        {
            var behaviour = enemy.BehaviourConfig!;
            Assert.NotNull(behaviour.MovementTactics.GetIdleTactic(assets.BotsMoveTacticsConfig));
            foreach (var brain in brains)
            {
                Assert.Contains(brain.GroupConfigs, group => group.GroupId == behaviour.GroupId && group.MaxAttackers > 0);
                Assert.All(((BotGroupPriorityConfig)brain.Priority).Sequences, order => Assert.Contains(behaviour.GroupId, order.Groups));
            }
        });
    }
}
