/*
 * Walks a copied graph node by node as a coroutine. Copy clones variables and nodes and calls
 * Build, Init sets the launcher and the first node, and then OnUpdate or OnInterrupt starts a walk
 * that Supervise steps and guards. Each walk has a number, and raising _walk makes an older walk
 * end at its next check. Parallel chains run beside the main walk in containers of their own,
 * without that number, so Halt has to stop them separately.
 */
using System.Collections;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Graphs;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph.Nodes;
using Skyline.Skills.Graph.Variables;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Graph;

/// <summary>A skill as a graph of task nodes and variables. The authored graph is never walked: each unit rents a copy.</summary>
public sealed class SkillContext(string name) : NodeGraph, ISkillContext
{
    private readonly List<SharedVariable> _variables = [];
    private readonly List<ICoroutineContainer> _parallelTasks = [];
    private ISkillTaskNode[] _taskNodes = [];
    private ISkillTaskNode? _currentNode;
    /// <summary>
    /// Number of the current walk: with walk 5 running, Halt makes this 6, and 5 no longer matches.
    /// </summary>
    private int _walk;

    public string Name { get; } = name;

    public IActiveSkill Launcher { get; private set; } = null!;

    public IReadOnlyList<SharedVariable> Variables => _variables;

    /// <summary>
    /// Set by Build, which only Copy calls, so it stays null on an authored graph.
    /// </summary>
    public StartTaskNode? EnterNode { get; private set; }

    public InterruptTaskNode? InterruptNode { get; private set; }

    public bool HasInterruptNodes => InterruptNode is not null || _currentNode?.Interrupted is not null;

    public void AddVariable(SharedVariable variable) => _variables.Add(variable);

    /// <summary>A copy with its own nodes and variables, ready to be walked.</summary>
    public SkillContext Copy()
    {
        var copy = new SkillContext(Name);
        copy._variables.AddRange(_variables.Select(variable => variable.Clone()));
        CopyNodesTo(copy);
        copy.Build();
        return copy;
    }

    public void Init(IActiveSkill skillLauncher)
    {
        Launcher = skillLauncher;
        Halt();
        _currentNode = EnterNode;
    }

    /// <summary>Ends the walks and chains that still run, without visiting another node.</summary>
    public void Halt()
    {
        _walk++;
        StopParallelTasks();
    }

    public SharedVariable? GetVariable(string? name)
    {
        if (name is null)
        {
            DevLogs.LogError("Can't find variable " + name + " or variables is null");
        }

        return _variables.Find(variable => variable.Name == name);
    }

    /// <summary>
    /// Arguments are evaluated from left to right, so both get the raised number.
    /// </summary>
    public IEnumerator OnUpdate() => Supervise(MainWalk(++_walk), _walk, interruptOnError: true);

    public IEnumerator OnInterrupt()
    {
        // An error here only ends the walk; asking for another interrupt could lead back to the
        // same error.
        yield return Supervise(InterruptWalk(++_walk), _walk, interruptOnError: false);
        yield return null;
    }

    public ICoroutineContainer StartParallelTask(ISkillTaskNode node)
    {
        var container = new CoroutineContainer();
        _parallelTasks.Add(container);
        container.Start(RunChain(node));
        return container;
    }

    public void StopParallelTasks()
    {
        _parallelTasks.ForEach(static task => task.Stop());
        _parallelTasks.Clear();
    }

    public void HandleAnimatorEvent(string eventName)
    {
        // Sent to every task node, since chains run beside the current one; a node must check for
        // itself whether it is running.
        foreach (var node in _taskNodes)
        {
            node.HandleAnimationEvent(eventName);
        }
    }

    private void Build()
    {
        _taskNodes = [.. Nodes.OfType<ISkillTaskNode>()];
        EnterNode = Nodes.OfType<StartTaskNode>().FirstOrDefault();
        InterruptNode = Nodes.OfType<InterruptTaskNode>().FirstOrDefault();
        Array.ForEach(_taskNodes, static node => node.InitVariables());
        Array.ForEach(_taskNodes, static node => node.CachePorts());
    }

    private IEnumerator MainWalk(int walk)
    {
        _currentNode = EnterNode;
        if (_currentNode is null)
        {
            DevLogs.LogError("node is null");
        }

        _currentNode?.Enter();
        for (var guard = new LoopGuard(); _currentNode is { } node;)
        {
            guard.Visit(this, node);
            // Instant nodes did their work in Enter, so a row of them is passed within one step.
            if (!node.Instant)
            {
                yield return node.OnUpdate();
            }

            SetNode(node.IsInterrupted ? node.Interrupted : node.Next);

            // The node that was just entered may have interrupted the skill.
            if (walk != _walk)
            {
                yield break;
            }
        }

        StopParallelTasks();
    }

    private IEnumerator InterruptWalk(int walk)
    {
        StopParallelTasks();
        _currentNode?.Exit();
        // Without an interrupt node the current node becomes null and the loop below does not run.
        SetNode(InterruptNode);
        for (var guard = new LoopGuard(); walk == _walk && _currentNode is { } node; SetNode(node.Next))
        {
            guard.Visit(this, node);
            yield return node.OnUpdate();
        }
    }

    private IEnumerator RunChain(ISkillTaskNode? node)
    {
        // Keeps its place in the node parameter and leaves _currentNode to the walk; it follows
        // Next only.
        for (var guard = new LoopGuard(); node is { CanLaunch: true } && Launcher.Owner.IsExist; node = node.Next)
        {
            guard.Visit(this, node);
            node.Enter();
            if (!node.Instant)
            {
                yield return node.OnUpdate();
            }

            node.Exit();
        }
    }

    /// <summary>Steps a walk and the routines nested in it, until it ends or fails, another walk begins, or the unit is gone.</summary>
    private IEnumerator Supervise(IEnumerator routine, int walk, bool interruptOnError)
    {
        // Disposing runs the finally blocks of a routine cut off halfway, such as the one that
        // gives movement input back.
        using var disposable = routine as IDisposable;
        while (walk == _walk && Launcher.Owner.IsExist && TryStep(routine, interruptOnError))
        {
            // Nested routines are wrapped too, so that the checks apply at each level and on each
            // step.
            yield return routine.Current is IEnumerator nested ? Supervise(nested, walk, interruptOnError) : routine.Current;
        }

        if (walk == _walk && !Launcher.Owner.IsExist)
        {
            // Halt raises _walk, so the outer levels skip this branch.
            Halt();
        }
    }

    private bool TryStep(IEnumerator routine, bool interruptOnError)
    {
        // The step has its own method because C# allows no yield return inside a try with a catch.
        try
        {
            return routine.MoveNext();
        }
        catch (Exception error)
        {
            // Left to the coroutine, the error would keep the skill in use for good, and its unit as the graph left it.
            Log.Error($"'{_currentNode?.Name}' in the graph '{Name}'", error);
            // Comes before Interrupt, because a later Halt could end the walk that Interrupt
            // starts.
            Halt();
            if (interruptOnError)
            {
                Launcher.Interrupt();
            }

            return false;
        }
    }

    private void SetNode(ISkillTaskNode? node)
    {
        _currentNode?.Exit();
        // Set before Enter, so that an interrupt raised there finds the entered node as the
        // current one.
        _currentNode = node;
        node?.Enter();
    }
}
