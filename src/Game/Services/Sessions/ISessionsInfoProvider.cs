namespace Skyline.Services.Sessions;

/// <summary>Tells how long the player has played, in milliseconds.</summary>
public interface ISessionsInfoProvider
{
    /// <summary>Over all runs of the game.</summary>
    long TotalGameTime { get; }

    /// <summary>Since the game was last given the player's attention; 0 without it.</summary>
    long CurrentSessionLasted { get; }
}
