using Skyline.Engine.Animation;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;

namespace Skyline.Content.Characters.Clips;

/// <summary>The animation events that <see cref="UnitAnimator"/> answers itself, and the hit event.</summary>
public static class ClipEvents
{
    /// <summary>Lets the player's camera go on from what the screen shows.</summary>
    public const string TurnPlayerCamera = "turnPlayerCamera";

    public static ClipEvent Hit(float time) => new(time, AnimatorEventsConfig.CHECK_FOR_HIT);

    /// <summary>Shows a pooled effect at the feet.</summary>
    public static ClipEvent AtFeet(float time, string effect) => new(time, nameof(UnitAnimator.ShowEffect), effect);

    public static ClipEvent Effect(float time, EffectPreset effect) => new(time, nameof(UnitAnimator.CreateAndPlayEffect), effect);

    public static ClipEvent Shake(float time, float intensity) =>
        new(time, nameof(UnitAnimator.PlayGameEffect), new GameEffectPreset { Shake = true, ShakeIntence = intensity });
}
