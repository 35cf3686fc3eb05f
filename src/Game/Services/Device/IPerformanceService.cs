using Skyline.Metagame.Core.Info;

namespace Skyline.Services.Device;

/// <summary>Adapts graphics quality to the device or to the player's choice.</summary>
public interface IPerformanceService
{
    event Action<PerformanceSettingsData>? OnSettingsUpdated;

    QualityLevel CurrentQualityLevel { get; }

    PerformanceSettingsData CurrentPerformanceSettings { get; }

    /// <summary>Battles and menus have frame rates of their own.</summary>
    void SetIsBattleStarted(bool isBattleStarted);

    /// <summary>Remembers the player's choice and applies it.</summary>
    void SetQualityLevel(QualityLevel qualityLevel);

    void SetPerformanceSettings(PerformanceSettingsData performanceSettings);
}
