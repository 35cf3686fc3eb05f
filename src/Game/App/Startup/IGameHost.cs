namespace Skyline.App.Startup;

/// <summary>The host that runs the game and can restart it.</summary>
public interface IGameHost
{
    /// <summary>Ends all services and scenes once the frame is over, and starts from the beginning.</summary>
    void Restart();
}
