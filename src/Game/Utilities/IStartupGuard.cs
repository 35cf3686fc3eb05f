namespace Skyline.Utilities;

/// <summary>Shows failures of the game's startup to the player, together with ways to recover.</summary>
public interface IStartupGuard
{
    bool HasFailed { get; }

    /// <summary>Runs a part of the startup; an exception ends on the failure window instead of reaching the caller.</summary>
    Task Watch(Func<Task> work);
}
