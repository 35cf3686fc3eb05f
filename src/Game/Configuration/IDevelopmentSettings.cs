namespace Skyline.Configuration;

/// <summary>Tuning values of the settings popup, from 0 to 1, kept in the preferences.</summary>
public interface IDevelopmentSettings
{
    /// <summary>Added to the speed of 1 of all units.</summary>
    float UnitsSpeed { get; set; }

    /// <summary>Added to the camera's turning speed of 1.</summary>
    float CameraSensitivity { get; set; }
}
