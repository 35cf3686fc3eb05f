namespace Skyline.Units.Services;

/// <summary>The speed of the game's time. Requests nest: each reset goes back to what its request replaced.</summary>
public interface ITimeScaleService
{
    event Action? OnTimeScaleChanged;

    /// <summary>The scale that was asked for last; 1 where nobody wants another.</summary>
    float RequestedTimeScale { get; }

    void ResetTimeScale();

    /// <summary>Goes back within so many real seconds.</summary>
    void ResetTimeScale(float unfreezeDuration, Func<bool>? isCancelled = null);

    void SetTimeScale(float timeScaleTarget);

    void SetTimeScale(float freezeDuration, float timeScaleTarget, Func<bool>? isCancelled = null);
}
