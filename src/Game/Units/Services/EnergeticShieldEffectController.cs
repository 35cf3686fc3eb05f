/*
 * Keeps a material overlay on the player's body in step with the number of shield charges.
 * Initialize builds the overlay and subscribes to charge changes and player spawns; both lead to
 * StartEffect, which runs the Flash coroutine. Flash puts the overlay on when there are charges,
 * moves its visibility along a configured curve and takes it off when none are left. Without a
 * config there is no overlay and no flash.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;

namespace Skyline.Units.Services;

/// <summary>Shows the shield on the player's body; it flashes whenever its charges change.</summary>
public sealed class EnergeticShieldEffectController(
    IConfigProviderService configProviderService,
    IPlayerProvider playerProvider,
    IPlayerEnergeticShieldService playerEnergeticShieldService) : IInitialize, IDisposable
{
    private const string EffectVisibility = "_EffectVisibility";

    private readonly ICoroutineContainer _effectRoutine = new CoroutineContainer();
    private readonly EnergeticShieldEffectConfig? _config = configProviderService.Get<EnergeticShieldEffectConfig>();
    private BodyOverlay? _overlay;

    public void Initialize()
    {
        _overlay = _config is null ? null : new BodyOverlay(_config.ShieldMaterial);
        playerProvider.OnSpawnPlayer += PlayerSpawned;
        playerEnergeticShieldService.OnAbsorbHitChanged += StartEffect;
    }

    public void Dispose()
    {
        playerProvider.OnSpawnPlayer -= PlayerSpawned;
        playerEnergeticShieldService.OnAbsorbHitChanged -= StartEffect;
        _overlay?.TakeOff();
    }

    private void PlayerSpawned(IUnit player)
    {
        // Flash calls PutOn only while the overlay is off, so it must come off here or the newly
        // spawned body would be skipped.
        _overlay?.TakeOff();
        if (playerEnergeticShieldService.AbsorbHits > 0)
        {
            StartEffect(playerEnergeticShieldService.AbsorbHits);
        }
    }

    private void StartEffect(int charges)
    {
        if (_config is not null && playerProvider.IsPlayerExist)
        {
            _effectRoutine.Start(Flash(_config, _overlay!, charges));
        }
    }

    private IEnumerator Flash(EnergeticShieldEffectConfig config, BodyOverlay overlay, int charges)
    {
        if (!overlay.IsOn && charges > 0)
        {
            overlay.PutOn(playerProvider.Player!);
        }

        // Each charge after the first adds one bonus: 3 charges give the minimum plus 2 bonuses, 0
        // charges the minimum less 1.
        var visibility = config.MinimalVisibility + config.StrengthVisibilityBonus * (charges - 1);
        var duration = config.HighlightHitVisibilityMultiplierDuration;
        // A duration of 0 skips the loop, so t / duration never divides by zero.
        for (var t = 0f; t < duration; t += Runtime.Current.Clock.FrameTime)
        {
            overlay.Set(EffectVisibility, config.HighlightHitVisibilityMultiplier.Evaluate(t / duration) * visibility);
            yield return null;
        }

        if (charges < 1)
        {
            overlay.TakeOff();
        }
    }
}
