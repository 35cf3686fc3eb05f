using System.Collections;
using Skyline.App.Configuration;
using Skyline.App.Settings;
using Skyline.Engine.Composition;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Units.Services;
using Skyline.Utilities.Sequences;

namespace Skyline.Units.Cameras;

/// <summary>Slows the whole game down for some real seconds. One at a time: what is asked for meanwhile is dropped.</summary>
public sealed class CamSlowMotionDelay : Component
{
    private const float SlowestScale = 0.01f;

    private readonly ICoroutineContainer _slowRoutine = new CoroutineContainer();
    private ITimeScaleService _timeScaleService = null!;
    private float _normalTimeScale = 1f;

    public float SlowMotionTimeScale { get; init; } = 0.2f;

    /// <summary>A popup may have stopped the game meanwhile: that goes before any slow motion.</summary>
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

    /// <summary>The share of a slow motion that has passed since a moment of real time.</summary>
    public float GetLastedTime(SlowMotionSettings settings, double startTime) => ShareOf(settings.Duration, startTime);

    private float ShareOf(float duration, double startTime) =>
        duration > 0f ? (float)((Runtime.Clock.RealTime - startTime) / duration) : 1f;

    private IEnumerator Slow(float duration, Func<float, float> scaleAt, float endScale)
    {
        var started = Runtime.Clock.RealTime;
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
