using System.Collections;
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
    private const int MaxInstantNodes = 1000;

    private readonly List<SharedVariable> _variables = [];
    private readonly List<ICoroutineContainer> _parallelTasks = [];
    private ISkillTaskNode[] _taskNodes = [];
    private ISkillTaskNode? _currentNode;
    private int _walk;

    public string Name { get; } = name;

    public IActiveSkill Launcher { get; private set; } = null!;

    public IReadOnlyList<SharedVariable> Variables => _variables;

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

    public IEnumerator OnUpdate()
    {
        var walk = ++_walk;
        _currentNode = EnterNode;
        if (_currentNode is null)
        {
            DevLogs.LogError("node is null");
        }

        _currentNode?.Enter();
        for (var instants = 0; walk == _walk && _currentNode is { } node && !IsEndless(node, ref instants);)
        {
            if (!node.Instant)
            {
                yield return node.OnUpdate();
            }

            if (walk == _walk)
            {
                SetNode(node.IsInterrupted ? node.Interrupted : node.Next);
            }
        }

        if (walk == _walk)
        {
            StopParallelTasks();
        }
        else
        {
            // One of its own nodes has interrupted the skill: give way, so that the stop takes effect before the skill can complete.
            yield return null;
        }
    }

    public IEnumerator OnInterrupt()
    {
        var walk = ++_walk;
        StopParallelTasks();
        _currentNode?.Exit();
        SetNode(InterruptNode);
        for (var instants = 0; walk == _walk && _currentNode is { } node && !IsEndless(node, ref instants);)
        {
            yield return node.OnUpdate();
            if (walk == _walk)
            {
                SetNode(node.Next);
            }
        }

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

    private IEnumerator RunChain(ISkillTaskNode? node)
    {
        for (var instants = 0; node is { CanLaunch: true } && !IsEndless(node, ref instants); node = node.Next)
        {
            node.Enter();
            if (!node.Instant)
            {
                yield return node.OnUpdate();
            }

            node.Exit();
        }
    }

    private void SetNode(ISkillTaskNode? node)
    {
        _currentNode?.Exit();
        _currentNode = node;
        node?.Enter();
    }

    private bool IsEndless(ISkillTaskNode node, ref int instants)
    {
        instants = node.Instant ? instants + 1 : 0;
        if (instants > MaxInstantNodes)
        {
            DevLogs.LogError($"The graph '{Name}' loops through '{node.Name}' without a wait; it was cut off.");
        }

        return instants > MaxInstantNodes;
    }
}
