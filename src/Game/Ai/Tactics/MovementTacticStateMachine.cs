/*
 * Runs one movement tactic at a time: SetState exits the old tactic before it enters the new one,
 * and having no tactic counts as complete.
 */
namespace Skyline.Ai.Tactics;

/// <inheritdoc cref="IMovementTacticStateMachine"/>
public sealed class MovementTacticStateMachine : IMovementTacticStateMachine
{
    public IMovementTactic? CurrentTactic { get; private set; }

    public bool CurrentStateComplete => CurrentTactic?.IsComplete ?? true;

    public void SetState(IMovementTactic? tactic)
    {
        CurrentTactic?.Exit();
        CurrentTactic = tactic;
        tactic?.Enter();
    }

    public void Update(float deltaTime) => CurrentTactic?.Update(deltaTime);
}
