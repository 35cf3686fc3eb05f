using Skyline.Engine.Core.Tasks;

namespace Skyline.App.Startup.States;

/// <summary>Base class of the startup states.</summary>
public abstract class AbstractGameState(GameStateMachine stateMachine)
{
    protected GameStateMachine StateMachine { get; } = stateMachine;

    /// <inheritdoc cref="GameStateMachine.Watch"/>
    protected void Run(TaskPump tasks, Func<Task> work) => tasks.Run(StateMachine.Watch(work), GetType().Name);
}
