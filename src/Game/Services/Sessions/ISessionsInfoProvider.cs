namespace Skyline.Services.Sessions;

/// <summary>Tells how long the player has played, in milliseconds.</summary>
public interface ISessionsInfoProvider
{
    /// <summary>Over all runs of the game.</summary>
    long TotalGameTime { get; }

    /// <summary>Since the game last gained focus; 0 while unfocused.</summary>
    long CurrentSessionLasted { get; }
}
