namespace Skyline.Configuration.Remote;

/// <summary>Why the last fetch of remote values failed.</summary>
public enum RemoteFetchFailure
{
    Invalid,
    Throttled,
    Error,
}
