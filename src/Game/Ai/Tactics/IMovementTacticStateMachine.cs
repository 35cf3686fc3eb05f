namespace Skyline.Ai.Tactics;

/// <summary>Runs one movement tactic at a time.</summary>
public interface IMovementTacticStateMachine
{
    IMovementTactic? CurrentTactic { get; }

    /// <summary>Also true without a tactic.</summary>
    bool CurrentStateComplete { get; }

    /// <summary>Exits the current tactic and enters the given one, even if they are the same.</summary>
    void SetState(IMovementTactic? tactic);

    void Update(float deltaTime);
}
