/*
 * Keeps two tuning values in memory, read from the preferences once at construction with 0.25 and
 * 0.2 as defaults. Both setters go through Store, so memory and preferences change together.
 */
using Skyline.Engine.Core;

namespace Skyline.Configuration;

/// <inheritdoc cref="IDevelopmentSettings"/>
public sealed class DevelopmentSettings(Runtime runtime) : IDevelopmentSettings
{
    private const string UnitsSpeedKey = "UnitSpeed";
    private const string CameraSensitivityKey = "CameraSensitivity";

    public float UnitsSpeed
    {
        get;
        set => Store(UnitsSpeedKey, ref field, value);
    } = runtime.Preferences.GetFloat(UnitsSpeedKey, 0.25f);

    public float CameraSensitivity
    {
        get;
        set => Store(CameraSensitivityKey, ref field, value);
    } = runtime.Preferences.GetFloat(CameraSensitivityKey, 0.2f);

    private void Store(string key, ref float current, float value)
    {
        // Setting the value that is already held writes nothing, so a control that reports the
        // same value repeatedly causes no preference writes.
        if (current != value)
        {
            current = value;
            runtime.Preferences.SetProtected(key, value);
        }
    }
}
