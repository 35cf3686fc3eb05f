namespace Skyline.App.Startup;

/// <summary>Makes the states of the start, a new one each time.</summary>
public interface IGameStatesFactory
{
    TState GetState<TState>() where TState : class, IExitableState;
}
