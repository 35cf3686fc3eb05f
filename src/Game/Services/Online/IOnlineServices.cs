namespace Skyline.Services.Online;

/// <summary>The online services of the platform that the engine runs on.</summary>
public interface IOnlineServices
{
    /// <summary>Whether the game reaches them: a computer in a network is not online by that alone.</summary>
    bool IsOnline { get; }

    Task Connect();
}
