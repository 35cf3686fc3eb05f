using System.Collections;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph.Nodes;
using Skyline.Skills.Graph.Variables;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Graph;

/// <summary>A running copy of a skill graph, as its nodes and its skill see it.</summary>
public interface ISkillContext
{
    IActiveSkill Launcher { get; }

    IReadOnlyList<SharedVariable> Variables { get; }

    bool HasInterruptNodes { get; }

    void Init(IActiveSkill skillLauncher);

    /// <summary>Runs a chain of nodes beside the main walk.</summary>
    ICoroutineContainer StartParallelTask(ISkillTaskNode node);

    void StopParallelTasks();

    void HandleAnimatorEvent(string eventName);

    /// <summary>The main walk, from the start node.</summary>
    IEnumerator OnUpdate();

    /// <summary>The interrupt walk, which gives each of its nodes its full time.</summary>
    IEnumerator OnInterrupt();

    SharedVariable? GetVariable(string? name);
}
