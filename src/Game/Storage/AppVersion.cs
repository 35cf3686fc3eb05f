using System.Reflection;

namespace Skyline.Storage;

/// <summary>The version of the running game, which saved games remember.</summary>
public static class AppVersion
{
    public static string Current { get; } = typeof(AppVersion).Assembly.GetName().Version!.ToString(fieldCount: 3);

    /// <summary>The version and, unless it was built without git's history, the commit.</summary>
    public static string WithCommit { get; } =
        typeof(AppVersion).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion;
}
