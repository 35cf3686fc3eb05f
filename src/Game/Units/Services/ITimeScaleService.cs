namespace Skyline.Units.Services;

/// <summary>Controls the time scale. Requests nest: each reset restores the value that its request replaced.</summary>
public interface ITimeScaleService
{
    event Action? OnTimeScaleChanged;

    /// <summary>The latest requested scale; 1 without a request.</summary>
    float RequestedTimeScale { get; }

    void ResetTimeScale();

    /// <summary>Restores the scale over a duration in unscaled seconds.</summary>
    void ResetTimeScale(float unfreezeDuration, Func<bool>? isCancelled = null);

    void SetTimeScale(float timeScaleTarget);

    void SetTimeScale(float freezeDuration, float timeScaleTarget, Func<bool>? isCancelled = null);
}
