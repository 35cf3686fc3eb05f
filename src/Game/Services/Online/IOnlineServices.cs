namespace Skyline.Services.Online;

/// <summary>The online services of the platform that the engine runs on.</summary>
public interface IOnlineServices
{
    Task Connect();
}
