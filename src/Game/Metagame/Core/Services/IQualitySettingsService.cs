using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Services;

/// <summary>Chooses the graphics quality.</summary>
public interface IQualitySettingsService
{
    /// <summary>The level that the player has chosen, else the one that suits the device.</summary>
    QualityLevel GetQualityLevel(float performanceScore, int systemMemorySize);

    void SetQualityLevel(QualityLevel qualityLevel);
}
