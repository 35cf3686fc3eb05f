using Skyline.Engine.Diagnostics;
using Skyline.Engine.Tasks;

namespace Skyline.App.Startup.States;

/// <summary>The base of the start's states.</summary>
public abstract class AbstractGameState(GameStateMachine stateMachine)
{
    protected GameStateMachine StateMachine { get; } = stateMachine;

    /// <summary>Runs work that takes several frames. Whatever goes wrong in it, also in states that it enters, is shown to the player.</summary>
    protected void Run(TaskPump tasks, Func<Task> work) => tasks.Run(Watch(work), GetType().Name);

    private async Task Watch(Func<Task> work)
    {
        try
        {
            await work();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error($"The game could not start, in {StateMachine.ActiveState?.GetType().Name}", error);
            var isSavedGameAtFault = StateMachine.ActiveState is GameInitializeState or PreloadedState or StartFailedState;
            StateMachine.Enter<StartFailedState, StartFailure>(new StartFailure(error, isSavedGameAtFault));
        }
    }
}
