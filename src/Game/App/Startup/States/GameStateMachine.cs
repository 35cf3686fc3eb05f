using Skyline.Configuration;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Utilities;
using Skyline.Utilities.Coroutines;

namespace Skyline.App.Startup.States;

/// <summary>The startup state machine, from boot to login. Each state enters the next one itself.</summary>
public sealed class GameStateMachine(IGameStatesFactory factory, ICoroutineRunner coroutineRunner, IConfigProviderService configs)
    : IStartupGuard
{
    public ICoroutineRunner CoroutineRunner { get; } = coroutineRunner;

    public IConfigProviderService Configs { get; } = configs;

    /// <summary>The state that was entered last.</summary>
    public IExitableState? ActiveState { get; private set; }

    public bool HasFailed => ActiveState is StartFailedState;

    public void Enter<TState>() where TState : class, IState => ChangeState<TState>().Enter();

    /// <summary>Enters a state after some seconds of game time, never within the call.</summary>
    public void Enter<TState>(float delay) where TState : class, IState =>
        CoroutineRunner.StartCoroutine(CoroutineExtention.WaitAndStart(delay, Enter<TState>));

    public void Enter<TState, TPayload>(TPayload payload) where TState : class, IPayloadState<TPayload> =>
        ChangeState<TState>().Enter(payload);

    /// <inheritdoc cref="Enter{TState}(float)"/>
    public void Enter<TState, TPayload>(TPayload payload, float delay) where TState : class, IPayloadState<TPayload> =>
        CoroutineRunner.StartCoroutine(CoroutineExtention.WaitAndStart(delay, () => Enter<TState, TPayload>(payload)));

    /// <summary>Runs startup work and shows any exception, including those of states it enters, to the player.</summary>
    public async Task Watch(Func<Task> work)
    {
        try
        {
            await work();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error($"The game could not start, in {ActiveState?.GetType().Name}", error);
            Enter<StartFailedState, StartFailure>(new StartFailure(error, ActiveState switch
            {
                GameInitializeState or PreloadedState or StartFailedState => SavedGameBlame.Likely,
                LoadLevelState or LoginGameState => SavedGameBlame.Possible,
                _ => SavedGameBlame.None,
            }));
        }
    }

    private TState ChangeState<TState>() where TState : class, IExitableState
    {
        ActiveState?.Exit();
        var state = factory.GetState<TState>();
        ActiveState = state;
        return state;
    }
}
