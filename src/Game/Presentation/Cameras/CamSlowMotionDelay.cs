using System.Collections;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units.Services;
using Skyline.Utilities.Coroutines;

namespace Skyline.Presentation.Cameras;

/// <summary>Slows the game down for a duration in unscaled time. Requests during a slow motion are dropped.</summary>
public sealed class CamSlowMotionDelay : Component
{
    private const float SlowestScale = 0.01f;

    private readonly ICoroutineContainer _slowRoutine = new CoroutineContainer();
    private ITimeScaleService _timeScaleService = null!;
    private float _normalTimeScale = 1f;

    public float SlowMotionTimeScale { get; init; } = 0.2f;

    /// <summary>A popup may have paused the game meanwhile, which takes precedence.</summary>
    private bool IsTimeTaken => _timeScaleService.RequestedTimeScale != 1f;

    [Inject]
    public void Construct(ITimeScaleService timeScaleService, IConfigProviderService configProviderService)
    {
        _timeScaleService = timeScaleService;
        _normalTimeScale = configProviderService.Get<GameSettings>()?.TimeScale ?? 1f;
    }

    public void StartSlowMotionDelay(float duration)
    {
        if (!_slowRoutine.IsPlaying)
        {
            _slowRoutine.Start(Slow(duration, _ => SlowMotionTimeScale, _normalTimeScale));
        }
    }

    public void StartSlowMotion(SlowMotionSettings settings)
    {
        if (!_slowRoutine.IsPlaying)
        {
            _slowRoutine.Start(Slow(settings.Duration, settings.ScaleCurve.Evaluate, 1f));
        }
    }

    /// <summary>The elapsed fraction of a slow motion, in unscaled time.</summary>
    public float GetLastedTime(SlowMotionSettings settings, double startTime) => ShareOf(settings.Duration, startTime);

    private float ShareOf(float duration, double startTime) =>
        duration > 0f ? (float)((Runtime.Clock.UnslowedTime - startTime) / duration) : 1f;

    private IEnumerator Slow(float duration, Func<float, float> scaleAt, float endScale)
    {
        var started = Runtime.Clock.UnslowedTime;
        for (var t = 0f; t < 1f; t = ShareOf(duration, started))
        {
            SetTimeScale(Math.Clamp(scaleAt(t), SlowestScale, 1f));
            yield return null;
        }

        SetTimeScale(endScale);
    }

    private void SetTimeScale(float timeScale)
    {
        if (!IsTimeTaken)
        {
            Runtime.Clock.TimeScale = timeScale;
        }
    }
}
