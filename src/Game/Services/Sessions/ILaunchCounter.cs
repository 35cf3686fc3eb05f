namespace Skyline.Services.Sessions;

/// <summary>Tells how often the game was started on this computer.</summary>
public interface ILaunchCounter
{
    /// <summary>This start included.</summary>
    long SessionCount { get; }

    bool IsFirstRun { get; }
}
