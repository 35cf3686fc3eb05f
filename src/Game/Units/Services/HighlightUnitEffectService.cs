/*
 * Flashes a highlight material on a unit for a configured time. StartEffect creates a single
 * overlay on first use, reuses it for later calls and hands it to the Flash coroutine, which puts
 * it on, moves its visibility along a curve and takes it off. Without a config nothing happens.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Utilities.Coroutines;

namespace Skyline.Units.Services;

/// <inheritdoc cref="IHighlightUnitEffectService"/>
public sealed class HighlightUnitEffectService(IConfigProviderService configProviderService) : IHighlightUnitEffectService
{
    private const string EffectVisibility = "_EffectVisibility";

    private readonly ICoroutineContainer _effectRoutine = new CoroutineContainer();
    private BodyOverlay? _overlay;

    public void StartEffect(IUnit unit)
    {
        if (configProviderService.Get<EnergeticShieldEffectConfig>() is { } config)
        {
            _overlay ??= new BodyOverlay(config.ReflectiveHighlightMaterial);
            // The overlay is shared and an earlier flash may not have reached its own TakeOff, so
            // it is freed before it goes on the next unit.
            _overlay.TakeOff();
            _effectRoutine.Start(Flash(config, _overlay, unit));
        }
    }

    private static IEnumerator Flash(EnergeticShieldEffectConfig config, BodyOverlay overlay, IUnit unit)
    {
        overlay.PutOn(unit);
        var duration = config.ReflectiveHighlightHitVisibilityDuration;
        for (var t = 0f; t < duration; t += Runtime.Current.Clock.FrameTime)
        {
            overlay.Set(EffectVisibility, config.ReflectiveHighlightHitVisibility.Evaluate(t / duration));
            yield return null;
        }

        overlay.TakeOff();
    }
}
