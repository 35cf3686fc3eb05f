namespace Skyline.Services;

/// <summary>A service of the platform that takes a while to start, and may fail to.</summary>
public interface IInitializedService
{
    bool IsInitialized { get; }

    /// <summary>The callback receives whether initialization succeeded.</summary>
    void Initialize(Action<bool>? callback = null);
}
