namespace Skyline.App.Startup.States;

/// <summary>Makes the states of the start, a new one each time.</summary>
public interface IGameStatesFactory
{
    TState GetState<TState>() where TState : class, IExitableState;
}
