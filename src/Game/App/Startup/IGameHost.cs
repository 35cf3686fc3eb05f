namespace Skyline.App.Startup;

/// <summary>Whoever started the game, and can do so again.</summary>
public interface IGameHost
{
    /// <summary>Ends all services and scenes once the frame is over, and starts from the beginning.</summary>
    void Restart();
}
