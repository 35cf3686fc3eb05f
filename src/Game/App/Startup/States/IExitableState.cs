namespace Skyline.App.Startup.States;

/// <summary>A state of the start that is left when the next one is entered.</summary>
public interface IExitableState
{
    void Exit();
}
