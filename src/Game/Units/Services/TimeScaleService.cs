/*
 * Drives the clock's time scale for nested requests, at once or gradually. Setting a scale pushes
 * the one requested before onto a stack and resetting pops it, so sets and resets must come in
 * pairs. RequestedTimeScale changes immediately, while the clock follows either through Apply,
 * which first stops a running change, or through the Change coroutine.
 */
using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Time;
using Skyline.Utilities.Coroutines;

namespace Skyline.Units.Services;

/// <inheritdoc cref="ITimeScaleService"/>
public sealed class TimeScaleService : ITimeScaleService
{
    private readonly ICoroutineContainer _timeScaleRoutine = new CoroutineContainer();
    private readonly Stack<float> _timeScales = [];

    public event Action? OnTimeScaleChanged;

    public float RequestedTimeScale { get; private set; } = 1f;

    private static Clock Clock => Runtime.Current.Clock;

    public void ResetTimeScale()
    {
        Restore();
        Apply();
    }

    public void ResetTimeScale(float unfreezeDuration, Func<bool>? isCancelled = null)
    {
        Restore();
        _timeScaleRoutine.Start(Change(unfreezeDuration, RequestedTimeScale, isCancelled));
    }

    public void SetTimeScale(float timeScaleTarget)
    {
        Remember(timeScaleTarget);
        Apply();
    }

    public void SetTimeScale(float freezeDuration, float timeScaleTarget, Func<bool>? isCancelled = null)
    {
        Remember(timeScaleTarget);
        _timeScaleRoutine.Start(Change(freezeDuration, timeScaleTarget, isCancelled));
    }

    private void Remember(float timeScale)
    {
        _timeScales.Push(RequestedTimeScale);
        RequestedTimeScale = timeScale;
    }

    /// <summary>
    /// After requests for 0.5 and then 0.2, the first reset gives 0.5 and the second gives 1.
    /// </summary>
    private void Restore() => RequestedTimeScale = _timeScales.TryPop(out var timeScale) ? timeScale : 1f;

    private void Apply()
    {
        _timeScaleRoutine.Stop();
        Clock.TimeScale = RequestedTimeScale;
        OnTimeScaleChanged?.Invoke();
    }

    private IEnumerator Change(float duration, float target, Func<bool>? isCancelled)
    {
        // Starting from the clock's present scale avoids a jump when another change was only half
        // done.
        var start = Clock.TimeScale;
        for (var elapsed = 0f; elapsed <= duration && !(isCancelled?.Invoke() ?? false);)
        {
            yield return null;
            // Unscaled time lets the change go on even at scale 0. From 1 to 0.2 over 2 seconds,
            // the scale after 1 second is 0.6.
            elapsed += Clock.UnscaledFrameTime;
            Clock.TimeScale = elapsed < duration ? Maths.Lerp(start, target, elapsed / duration) : target;
        }

        OnTimeScaleChanged?.Invoke();
    }
}
