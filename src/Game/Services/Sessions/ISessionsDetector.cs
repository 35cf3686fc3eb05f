namespace Skyline.Services.Sessions;

/// <summary>Reports when the game gains and loses focus.</summary>
public interface ISessionsDetector
{
    event Action? OnSessionStarted;

    event Action? OnSessionFinished;
}
