namespace Skyline.App.Startup.States;

/// <summary>A state of the start that needs nothing from the one before it.</summary>
public interface IState : IExitableState
{
    void Enter();
}
