/*
 * Plays one vibration per call if the feature is on, with its strength read from the curve at the
 * damage's current value.
 */
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Utilities.Haptics;

namespace Skyline.Combat.Handlers;

/// <summary>Plays controller vibration scaled by the damage.</summary>
public sealed class HitHaptics(IConfigProviderService configProviderService, IGameFeaturesConfiguration gameFeaturesConfiguration)
{
    public void Play(DamageObject damage)
    {
        if (!gameFeaturesConfiguration.IsVibrationEnabled)
        {
            return;
        }

        var settings = configProviderService.Get<ImpactEffectsSettings>()!.HapticEffectSettings;
        // The damage's own preset wins only if it is enabled; a missing or disabled one gives way
        // to the shared preset, which may be null.
        var preset = damage.Effects.HapticEffectPreset is { IsEnabled: true } own ? own : settings.HapticEffectPreset;
        HapticPlayback.Play(preset, settings.DamageAmplitudeCurve.Evaluate(damage.Data.Damage));
    }
}
