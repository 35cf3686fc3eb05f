using Skyline.Ai.Tactics;
using Skyline.Ai.Tactics.Configs;
using Skyline.App;
using Skyline.Content.Configuration;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Webs;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Skills.Traversal.Swinging;
using Skyline.Skills.Traversal.Water;
using Skyline.TestSupport;

namespace Skyline.Content.Tests;

/// <summary>Names every skill, passive and tactic that no unit of the game has.</summary>
public sealed class OwnershipTests
{
    private static readonly Type[] Exceptions =
    [
        // The developers' tools.
        typeof(TestWebSkillModel), typeof(KillAllEnemiesSkillModel),

        // Made while playing: from a unit's stages, with the canal, with a defence, and with a swing stunt.
        typeof(UnitStagesModel), typeof(LeaveWaterSkillModel), typeof(YlvraDecodingSkillModel), typeof(ReleaseWebSwingJumpSkillModel),
    ];

    private readonly ConfigData _content = ConfigurationAssets.Create();

    [Fact]
    public void Every_skill_and_passive_has_an_owner()
    {
        var owned = ObjectGraph.Find<SkillModel>(_content).Select(static found => found.Value.GetType());
        var all = typeof(SkillModel).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(SkillModel)) && !type.IsAbstract);
        var orphans = string.Join('\n', all.Except(owned).Except(Exceptions).Select(static type => type.Name));

        Assert.True(orphans == "", $"Nobody owns\n{orphans}");
    }

    [Fact]
    public void Every_tactic_has_an_owner()
    {
        // Everybody flees; it is in no list.
        var owned = ObjectGraph.Find<EnemyWalkList>(_content).SelectMany(static found => found.Value.Values)
            .Append(EnemyMovementTactic.RunAway);

        Assert.Empty(Enum.GetValues<EnemyMovementTactic>().Except(owned));
    }
}
