namespace Skyline.Debugging;

/// <summary>Settings that developers can tweak at runtime.</summary>
public interface IDevelopmentSettings
{
    /// <summary>Added to the speed of 1 of all units.</summary>
    float UnitsSpeed { get; }

    /// <summary>Added to the camera's turning speed of 1.</summary>
    float CameraSensitivity { get; }
}
