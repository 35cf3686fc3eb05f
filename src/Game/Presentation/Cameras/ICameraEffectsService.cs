namespace Skyline.Presentation.Cameras;

/// <summary>The strength of the speed lines.</summary>
public interface ICameraEffectsService
{
    event Action<bool>? OnEnabledStateChanged;

    /// <summary>0 to 1.</summary>
    float AnimeSpeedEffectPower { get; set; }
}
