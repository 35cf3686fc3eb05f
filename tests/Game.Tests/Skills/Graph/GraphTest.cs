/*
 * Gives graph tests a spawned hero in a running fight and turns lists of steps into a skill that
 * he uses at once. Use builds the graph, adds it to the hero's active skills and presses it; Run
 * also plays the fight until that skill is no longer in use. Tell steps write into the shared
 * Story, so the order of its entries shows which way the walk went.
 */
using System.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes;
using Skyline.Skills.Graph.Variables;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Tests.Combat;
using Skyline.Units;

namespace Skyline.Tests.Skills.Graph;

/// <summary>A real hero on open ground, who is given a graph to use as a skill.</summary>
public abstract class GraphTest : IDisposable
{
    protected GraphTest()
    {
        Hero = Fight.SpawnHero();
        Fight.Play(0.2f);
    }

    private protected FightFixture Fight { get; } = new();

    protected IUnit Hero { get; }

    protected SkillGraphBuilder Graph { get; } = new("Test");

    /// <summary>
    /// xUnit makes a new instance for each test case, so the list starts empty.
    /// </summary>
    protected List<string> Story { get; } = [];

    public void Dispose()
    {
        Fight.Dispose();
        GC.SuppressFinalize(this);
    }

    protected IActiveSkill Use(IReadOnlyList<Step> steps, IReadOnlyList<Step>? onInterrupt = null)
    {
        var skill = Hero.CombatManager.ActiveSkills.Add(
            new ContextBasedSkillModel { Key = "Test", Context = Graph.Build(steps, onInterrupt) });
        skill.Use(ButtonState.Press);
        return skill;
    }

    /// <summary>Plays the steps to their end and returns what they told.</summary>
    protected string Run(params IReadOnlyList<Step> steps)
    {
        var skill = Use(steps);
        // The fight's errors are the failure message, so a walk that hangs shows what was
        // reported.
        Assert.True(Fight.PlayUntil(() => !skill.IsUsed), string.Join('\n', Fight.Errors));
        Assert.Empty(Fight.Errors);
        return string.Join(' ', Story);
    }

    /// <summary>
    /// The cast picks the other overload; without it the method would call itself without end.
    /// </summary>
    protected Step Tell(StringSharedVariable text) => Tell((SharedVariable)text);

    protected Step Tell(SharedVariable value) => new TellNode(Story) { Value = value };

    protected AbstractUnit Enemy(float x, float z) => (AbstractUnit)Fight.SpawnEnemy("City_Melee_GangRed", new Vector3(x, 0f, z));

    private sealed class TellNode(List<string> story) : TwoSideSkillNode
    {
        public required SharedVariable Value { get; init; }

        /// <summary>
        /// Reads the value when the walk enters the node, so a variable tells what it holds at that
        /// moment.
        /// </summary>
        protected override void OnEnter() => story.Add(Value.ToString()!);
    }
}
