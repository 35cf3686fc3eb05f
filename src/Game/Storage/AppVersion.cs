namespace Skyline.Storage;

/// <summary>The version of the running game, which saved games remember.</summary>
public static class AppVersion
{
    public static string Current { get; } = typeof(AppVersion).Assembly.GetName().Version!.ToString(fieldCount: 3);
}
