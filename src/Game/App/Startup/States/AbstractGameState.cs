using Skyline.Engine.Tasks;

namespace Skyline.App.Startup.States;

/// <summary>The base of the start's states.</summary>
public abstract class AbstractGameState(GameStateMachine stateMachine)
{
    protected GameStateMachine StateMachine { get; } = stateMachine;

    /// <inheritdoc cref="GameStateMachine.Watch"/>
    protected void Run(TaskPump tasks, Func<Task> work) => tasks.Run(StateMachine.Watch(work), GetType().Name);
}
