using Skyline.Skills.Graph.Nodes;
using Skyline.Skills.Graph.Nodes.Conditions;
using Skyline.Skills.Graph.Nodes.Control;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Authoring;

/// <summary>The control flow of a graph, written from top to bottom. Meant for <c>using static</c>.</summary>
public static class Steps
{
    public static Step Chain(params IReadOnlyList<Step> steps)
    {
        for (var i = 1; i < steps.Count; i++)
        {
            steps[i - 1].LeadTo(steps[i].Entry);
        }

        return new Step(steps[0].Entry, steps[^1].Exits);
    }

    /// <summary>Both branches go on with the step that follows.</summary>
    public static Step If(ConditionTaskNode condition, Step then, Step? otherwise = null)
    {
        // A branch that leads nowhere would keep the walk from entering the condition at all.
        otherwise ??= new SetStateTaskNode();
        condition.Output(ConditionTaskNode.TruePortName).ConnectTo(then.Entry);
        condition.Output(ConditionTaskNode.FalsePortName).ConnectTo(otherwise.Entry);
        return new Step(condition.Input(), [.. then.Exits, .. otherwise.Exits]);
    }

    /// <summary>The body needs a step that takes time.</summary>
    public static Step While(ConditionTaskNode condition, params IReadOnlyList<Step> body)
    {
        var round = Chain(body);
        round.LeadTo(condition.Input());
        return If(condition, new Step(round.Entry));
    }

    /// <summary>Goes on with the first branch whose condition holds; when none does, the walk ends.</summary>
    public static Step FirstOf(params IReadOnlyList<(ConditionTaskNode Condition, Step Then)> branches)
    {
        var selector = new SelectorTaskNode();
        foreach (var (condition, then) in branches)
        {
            selector.Output(BaseSkillTaskNode.NextPortName).ConnectTo(condition.Input());
            condition.Output(ConditionTaskNode.TruePortName).ConnectTo(then.Entry);
        }

        return new Step(selector.Input(), [.. branches.SelectMany(branch => branch.Then.Exits)]);
    }

    /// <summary>Starts these steps beside the walk, which goes on at once.</summary>
    public static Step Meanwhile(params IReadOnlyList<Step> steps)
    {
        var starter = new ParallelTaskStarterTaskNode();
        starter.Output(ParallelTaskStarterTaskNode.ParallelPortName).ConnectTo(Chain(steps).Entry);
        return starter;
    }

    /// <summary>Gives a node other steps to leave by, for when it was interrupted.</summary>
    public static Step OrIfInterrupted(OutputSkillTaskNode node, params IReadOnlyList<Step> steps)
    {
        var instead = Chain(steps);
        node.Output(BaseSkillTaskNode.InterruptPortName).ConnectTo(instead.Entry);
        return new Step(node.Input(), [node.Output(BaseSkillTaskNode.NextPortName), .. instead.Exits]);
    }

    /// <summary>Puts steps into a named folder.</summary>
    public static Step Group(string name, params IReadOnlyList<Step> steps)
    {
        var (folder, inner) = (new FolderNode { Name = name }, Chain(steps));
        return new Step(folder.Expose(inner.Entry), [.. inner.Exits.Select(folder.Expose)]);
    }

    /// <summary>Ends the walk or the chain.</summary>
    public static Step End() => new(new SetStateTaskNode().Input());

    public static Step Delay(FloatSharedVariable seconds) => new WaitForSecondsTaskNode { Duration = seconds };

    public static Step Until(ConditionTaskNode condition) => new WaitUntilTaskNode { ConditionNode = condition };

    public static Step UntilEvent(string animatorEvent) => new WaitForAnimatorEventTaskNode { WaitedEvent = animatorEvent };

    /// <summary>Interrupts the skill if the event has not come in time, as when another clip has replaced the one that sends it.</summary>
    public static Step UntilEvent(string animatorEvent, FloatSharedVariable timeout)
    {
        var wait = new WaitForAnimatorEventTaskNode { WaitedEvent = animatorEvent };
        return Chain(Meanwhile(Delay(timeout), If(new TaskRunningConditionTaskNode { Task = wait }, new InterruptSkillTaskNode())), wait);
    }
}
