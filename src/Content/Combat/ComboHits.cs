using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Units.Attributes;

namespace Skyline.Content.Combat;

/// <summary>The attacks that combos are made of.</summary>
public static class ComboHits
{
    /// <param name="animation">A variant of the attacks.</param>
    /// <param name="damage">Before the hero's own strength.</param>
    /// <param name="hit">How the target flinches: in face, in body, from the left, from the right.</param>
    public static DamageObject Light(int animation, float damage, int hit) =>
        Light(Triggers.Attack[animation], damage, hit);

    /// <inheritdoc cref="Light(int, float, int)"/>
    public static DamageObject Light(AnimatorTriggerInfo animation, float damage, int hit) => new()
    {
        AttackTrigger = animation,
        Data = new DamageData { Damage = damage },
        Effects = Impact(EffectTags.Hit, Sounds.LightStrike, shake: 0.35f, stop: 0.05f) with { HitAnimationIndex = hit },
        Collider = Ahead(),
        Reactions = new ReactionsDataPack { Reactions = [new HitReactionData { HitIndex = hit }] },
    };

    /// <summary>Ends a combo: the target goes down.</summary>
    public static DamageObject Final(int animation, float damage) => Final(Triggers.Attack[animation], damage);

    /// <inheritdoc cref="Final(int, float)"/>
    public static DamageObject Final(AnimatorTriggerInfo animation, float damage) => new()
    {
        AttackTrigger = animation,
        Data = new DamageData { Damage = damage, Attributes = [DamageAttributesUtility.KnockDown] },
        Effects = Impact(EffectTags.HeavyHit, Sounds.HeavyStrike, shake: 1.2f, stop: 0.11f),
        Collider = Ahead(),
        Reactions = new ReactionsDataPack { Reactions = [new KnockdownReactionData()] },
    };

    /// <summary>Hit stop: time nearly freezes for a moment, so that the player sees the hit land.</summary>
    private static DamageEffects Impact(string effect, SoundDefinition sound, float shake, float stop) => new()
    {
        Effect = new EffectSelector(effect),
        Sound = sound,
        ShakeCamera = shake,
        SlowMotion = true,
        SlowMotionConfig = new SlowMotionSettings { Duration = stop, ScaleCurve = Curve.Linear((0f, 0.15f), (1f, 0.15f)) },
    };

    private static DamageCollider Ahead() => new() { Collider = new Vector3(1.6f, 1.8f, 1.8f), ForwardOffset = 1f, HeightOffset = 0.9f };
}
