namespace Skyline.Storage;

/// <summary>Tells the player and the developers which build this is.</summary>
public interface IAppBuildInfoProvider
{
    string GetBuildNumber();

    string GetCommitHash();
}
