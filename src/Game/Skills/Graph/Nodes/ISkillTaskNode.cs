using System.Collections;

namespace Skyline.Skills.Graph.Nodes;

/// <summary>One step of a skill graph.</summary>
public interface ISkillTaskNode
{
    bool IsRunning { get; }

    bool IsInterrupted { get; }

    string Name { get; set; }

    /// <summary>While false, the ports that lead to the node lead nowhere.</summary>
    bool CanLaunch { get; }

    /// <summary>Read once for each visit, when the node's work is done.</summary>
    ISkillTaskNode? Next { get; }

    ISkillTaskNode? Interrupted { get; }

    /// <summary>Whether all its work is done in <see cref="Enter"/>.</summary>
    bool Instant { get; }

    void InitVariables();

    void CachePorts();

    void Enter();

    /// <summary>May be called twice in a row.</summary>
    void Exit();

    IEnumerator OnUpdate();

    /// <summary>Called for every animator event, whether the node runs or not.</summary>
    void HandleAnimationEvent(string eventName);

    void Interrupt();
}
