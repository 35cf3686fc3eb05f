namespace Skyline.App.Startup.States;

/// <summary>A startup state that is exited when the next one is entered.</summary>
public interface IExitableState
{
    void Exit();
}
