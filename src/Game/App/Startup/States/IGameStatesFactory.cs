namespace Skyline.App.Startup.States;

/// <summary>Creates a fresh instance of a startup state.</summary>
public interface IGameStatesFactory
{
    TState GetState<TState>() where TState : class, IExitableState;
}
