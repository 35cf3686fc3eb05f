namespace Skyline.Services.Sessions;

/// <summary>Tells when the game gains and loses the player's attention.</summary>
public interface ISessionsDetector
{
    event Action? OnSessionStarted;

    event Action? OnSessionFinished;
}
