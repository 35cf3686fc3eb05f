namespace Skyline.Services.Online;

/// <summary>Starts the engine's online services.</summary>
public interface IEngineServicesStarter
{
    /// <summary>Never fails: without them the game runs on.</summary>
    Task Initialize();
}
