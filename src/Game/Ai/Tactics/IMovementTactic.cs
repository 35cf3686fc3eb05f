using System.Numerics;

namespace Skyline.Ai.Tactics;

/// <summary>A way of moving around the target between attacks, run for a random duration.</summary>
public interface IMovementTactic
{
    /// <summary>The point that the tactic walks to.</summary>
    Vector3 TargetPoint { get; }

    bool IsComplete { get; }

    void Enter();

    void Exit();

    void Update(float deltaTime);
}
