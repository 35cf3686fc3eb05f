namespace Skyline.Presentation.Cameras;

/// <summary>How strongly the lines of speed show.</summary>
public interface ICameraEffectsService
{
    event Action<bool>? OnEnabledStateChanged;

    /// <summary>0 to 1.</summary>
    float AnimeSpeedEffectPower { get; set; }
}
