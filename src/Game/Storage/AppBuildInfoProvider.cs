using System.Reflection;

namespace Skyline.Storage;

/// <summary>Reads the build's number and commit, which the build writes into the program itself.</summary>
public sealed class AppBuildInfoProvider : IAppBuildInfoProvider
{
    private const string BuildNumberName = "build-number";
    private const string Unknown = "null";

    private readonly string _buildNumber = Unknown;
    private readonly string _commitHash = Unknown;

    public AppBuildInfoProvider()
    {
        var assembly = typeof(AppBuildInfoProvider).Assembly;
        var buildNumber = assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .FirstOrDefault(static metadata => metadata.Key == BuildNumberName)?.Value;
        var version = assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+');

        if (buildNumber is not null && version is [_, var commitHash])
        {
            _buildNumber = buildNumber;
            _commitHash = commitHash;
        }
    }

    public string GetBuildNumber() => _buildNumber;

    public string GetCommitHash() => _commitHash;
}
