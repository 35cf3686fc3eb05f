using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Diagnostics;

/// <summary>Writes to the same log as <see cref="Engine.Core.Diagnostics.Log"/>, which new code calls itself.</summary>
public static class DevLogs
{
    public static void Log(object? message) => Skyline.Engine.Core.Diagnostics.Log.Info($"{message}");

    /// <summary>Names the object that the message is about.</summary>
    public static void Log(SceneObject context, object? message) => Log($"{context.Name}: {message}");

    public static void LogWarning(string message) => Skyline.Engine.Core.Diagnostics.Log.Warning(message);

    public static void LogError(object? message) => Skyline.Engine.Core.Diagnostics.Log.Error($"{message}");

    public static void LogException(Exception exception) => Skyline.Engine.Core.Diagnostics.Log.Error($"{exception}");
}
