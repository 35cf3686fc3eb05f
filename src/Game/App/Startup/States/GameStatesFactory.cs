/*
 * Has the container build a new state for each call, so no state instance is reused.
 */
using Skyline.Engine.Core.Injection;

namespace Skyline.App.Startup.States;

/// <inheritdoc cref="IGameStatesFactory"/>
public sealed class GameStatesFactory(Container container) : IGameStatesFactory
{
    public TState GetState<TState>() where TState : class, IExitableState => container.Instantiate<TState>();
}
