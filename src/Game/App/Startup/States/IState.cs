namespace Skyline.App.Startup.States;

/// <summary>A startup state without a payload.</summary>
public interface IState : IExitableState
{
    void Enter();
}
