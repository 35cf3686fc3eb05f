/*
 * Checks how a skill graph is walked: order, loops, parallel chains, interrupts, events, input,
 * faults and the pooling of contexts. Most tests start a skill through Use or Run, play the fight
 * for a set time and compare Story with the words that the right path would tell. Delays are
 * chosen so that a wrong path would have had time to tell its word before the check. The last test
 * works on the context pool directly, without a skill.
 */
using System.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes.Arithmetic;
using Skyline.Skills.Graph.Nodes.Conditions;
using Skyline.Skills.Graph.Nodes.Control;
using Skyline.Skills.Graph.Nodes.UnitMotion;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using static Skyline.Skills.Graph.Authoring.Steps;

namespace Skyline.Tests.Skills.Graph;

public sealed class GraphWalkTests : GraphTest
{
    [Fact]
    public void Instant_nodes_run_within_the_use_and_a_timed_one_holds_the_walk()
    {
        var skill = Use([Tell("a"), Tell("b"), Delay(0.5f), Tell("c")]);
        Assert.Equal(["a", "b"], Story);

        Fight.Play(0.4f);
        Assert.True(skill.IsUsed);
        Fight.Play(0.2f);
        // By now 0.6 seconds have passed, more than the delay of 0.5, so the walk has gone on to
        // its end.
        Assert.Equal((SkillStatus.Success, "c"), (skill.Status, Story[^1]));
    }

    [Fact]
    public void Loops_branches_selectors_and_nested_folders_lead_where_they_read()
    {
        var count = Graph.Variable("Count", new IntSharedVariable());
        CompareIntegerTaskNode Count(LogicOperator how, int other) => new() { Value1 = count, LogicOperator = how, Value2 = other };

        // The count goes 0, 1, 2 and is told after the addition: "odd 1", "odd 2", then "third 3"
        // because the branch sees 2 before it is raised. At 3 the loop ends, and the selector
        // skips "more than 5" for "more than 2".
        Assert.Equal("odd 1 odd 2 third 3 yes in out", Run(
            While(
                Count(LogicOperator.Less, 3),
                If(Count(LogicOperator.Equal, 2), Tell("third"), Tell("odd")),
                new IntegerOperationTaskNode { Value1 = count, Action = MathOperator.Add, Value2 = 1, Result = count },
                Tell(count),
                Delay(0f)),
            FirstOf((Count(LogicOperator.More, 5), Tell("no")), (Count(LogicOperator.More, 2), Tell("yes"))),
            Group("Outer", Group("Inner", Tell("in"))),
            Tell("out")));
    }

    [Fact]
    public void A_parallel_chain_can_interrupt_a_node_and_ends_with_the_walk()
    {
        // Kept in a variable because two steps must mean the same node: one interrupts it, the
        // other says where the walk goes then.
        var wait = new WaitForSecondsTaskNode { Duration = 0.3f };

        Run(
            Meanwhile(Delay(0.1f), new InterruptTaskNode { NextTask = wait }, Delay(0.5f), Tell("late")),
            OrIfInterrupted(wait, Tell("interrupted"), End()),
            Tell("next"));
        // The parallel chain would tell "late" at about 0.6 seconds, so another second brings it
        // to light if the chain outlives the walk.
        Fight.Play(1f);

        Assert.Equal(["interrupted"], Story);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_interrupted_skill_stays_in_use_until_its_interrupt_walk_has_ended(bool byItself)
    {
        // One case interrupts from within the graph on its first step, the other from outside
        // while the delay of 0.1 still holds the walk.
        var skill = Use([byItself ? new InterruptSkillTaskNode() : Delay(0.1f), Tell("next")], [Tell("clean"), Delay(0.2f), Tell("done")]);
        if (!byItself)
        {
            skill.Interrupt();
        }

        // After 0.15 seconds the interrupt walk is still in its delay of 0.2, so the skill must
        // count as used. The next 0.3 seconds carry it past "done".
        Fight.Play(0.15f);
        Assert.True(skill.IsUsed);
        Fight.Play(0.3f);
        Assert.Equal((SkillStatus.Failed, "clean done"), (skill.Status, string.Join(' ', Story)));
        Assert.False(UnitUtils.HasAttribute(Hero, UnitAttributesUtility.UsingSkill));
    }

    [Fact]
    public void The_graph_sees_the_button_and_only_events_that_come_while_it_waits()
    {
        var skill = Use(
        [
            Until(new CompareButtonStateTaskNode { Value1 = Graph.Button, Value2 = ButtonState.Release }), Tell("released"),
            UntilEvent("throw"), Tell("thrown"),
        ]);
        // Comes while the graph still waits for the button, so it must not count for the later
        // wait on the same name.
        Hero.Animator.AnimatorEvent("throw");
        // The call returns false, yet the release still has to reach Graph.Button, as "released"
        // shows below.
        Assert.False(skill.TryContinue(ButtonState.Release));
        Fight.Play(0.1f);
        Hero.Animator.AnimatorEvent("other");
        Fight.Play(0.1f);
        Assert.Equal(["released"], Story);

        Hero.Animator.AnimatorEvent("throw");
        Fight.Play(0.1f);
        Assert.Equal(["released", "thrown"], Story);
    }

    [Theory]
    [InlineData("instant loop", "'Test' loops through")]
    [InlineData("loop whose wait ends at once", "'Test' loops through")]
    [InlineData("missing unit", "'MoveToUnitTaskNode' in the graph 'Test'")]
    public void A_faulty_graph_is_named_and_its_skill_fails_through_the_interrupt_walk(string fault, string error)
    {
        static BoolConditionTaskNode Always() => new() { Value = true };
        // The default arm is the loop whose wait ends at once: its condition is already true, so
        // no time passes inside the loop, just as in the instant one.
        var faulty = fault switch
        {
            "instant loop" => While(Always(), new SetStateTaskNode()),
            "missing unit" => new MoveToUnitTaskNode { Target = new UnitSharedVariable() },
            _ => While(Always(), Until(Always())),
        };
        var skill = Use([faulty, Tell("next")], [Tell("clean")]);
        Fight.Play(0.1f);

        Assert.Equal((SkillStatus.Failed, "clean"), (skill.Status, string.Join(' ', Story)));
        // Single demands exactly one error and returns it, so a fault reported again on a later
        // frame would fail here too.
        Assert.Contains(error, Assert.Single(Fight.Errors));
    }

    [Fact]
    public void An_event_that_does_not_come_in_time_interrupts_the_skill()
    {
        // The first event comes in time. The delay of 0.3 then outlasts its timeout of 0.2, which
        // shows that a met timeout no longer counts. "came" is told at 0.3 seconds and the second
        // wait gives up at about 0.5, well within the 0.8 played.
        var skill = Use([UntilEvent("first", timeout: 0.2f), Delay(0.3f), Tell("came"), UntilEvent("second", timeout: 0.2f), Tell("no")]);
        Hero.Animator.AnimatorEvent("first");
        Fight.Play(0.8f);

        Assert.Equal((SkillStatus.Failed, "came"), (skill.Status, string.Join(' ', Story)));
    }

    [Fact]
    public void The_graph_sees_the_stick_as_it_is_held_at_the_use_and_as_it_changes()
    {
        var stick = Fight.Get<IInputManager>().Input;
        stick.Value = Vector2.UnitX;
        // The first step tells the stick within the use, before the next line turns it; the second
        // waits until the change is seen.
        Use([Tell(Graph.Joystick), Until(new CompareVector2TaskNode { Value1 = Graph.Joystick, Value2 = Vector2.UnitY }), Tell("up")]);
        stick.Value = Vector2.UnitY;
        Fight.Play(0.05f);

        Assert.Equal([Vector2.UnitX.ToString(), "up"], Story);
    }

    [Fact]
    public void A_stopped_chain_gives_the_stick_back()
    {
        var skill = Use([Meanwhile(new MoveToUnitTaskNode { Target = Enemy(0f, 12f) }), Delay(0.2f)]);
        Assert.True(Hero.State.DisableMovementInput);

        // The walk ends with its delay and takes the parallel move along, so the movement input
        // has to be free again by then.
        Assert.True(Fight.PlayUntil(() => !skill.IsUsed));
        Assert.False(Hero.State.DisableMovementInput);
    }

    [Fact]
    public void A_waiting_graph_allocates_nothing()
    {
        void Play() => Fight.Play(0.5f);
        // A first run outside the measurement keeps one-time costs, such as compiling methods, out
        // of the idle figure.
        Play();
        var idle = Garbage.Of(Play);
        Use([Meanwhile(new RotateUnitTaskNode { Stick = Vector2.UnitX, Speed = 90f }), UntilEvent("never")]);

        // The fight may allocate by itself, so the same half second without a skill is the upper
        // limit.
        Assert.InRange(Garbage.Of(Play), 0, idle);
    }

    [Fact]
    public void Each_unit_rents_its_own_copy_and_a_released_one_comes_back_reset()
    {
        Graph.Variable("Count", new IntSharedVariable(7));
        // The twin has the same name as the graph but is built separately, so a pool that went by
        // the name would mix them up.
        var (pool, graph, twin) = (new SkillContextPool(), Graph.Build([Tell("a")]), new SkillGraphBuilder("Test").Build([Tell("b")]));
        var (first, second) = (pool.Rent(Hero, graph), pool.Rent(Enemy(3f, 0f), graph));
        first.GetVariable("Count")!.SetValue(1);
        Assert.Equal(7, second.GetVariable("Count")!.GetValue());
        Assert.NotSame(first, pool.Rent(Hero, twin));

        pool.Release(Hero);

        // The hero's released copy goes to a third unit as the same object, and its count is back
        // from 1 to the 7 it was declared with.
        Assert.Same(first, pool.Rent(Enemy(6f, 0f), graph));
        Assert.Equal(7, first.GetVariable("Count")!.GetValue());
    }
}
