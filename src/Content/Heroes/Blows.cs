using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Sounds;
using Skyline.Presentation.Animation;
using Skyline.Services.Audio;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes;

/// <summary>The strikes that combos are made of.</summary>
public static class Blows
{
    /// <param name="animation">A variant of the attacks.</param>
    /// <param name="damage">Before the hero's own strength.</param>
    /// <param name="hit">How the target flinches: in face, in body, from the left, from the right.</param>
    public static DamageObject Light(int animation, float damage, int hit) => new()
    {
        AttackTrigger = new AnimatorTriggerInfo("Attack", animation),
        Data = new DamageData { Damage = damage },
        Effects = new DamageEffects { HitAnimationIndex = hit, Sound = new SoundKey(SoundName.LightStrike), ShakeCamera = 0.15f },
        Collider = Ahead(),
        Reactions = new ReactionsDataPack { Reactions = [new HitReactionData { HitIndex = hit }] },
    };

    /// <summary>Ends a combo: the target goes down.</summary>
    public static DamageObject Final(int animation, float damage) => Final(new AnimatorTriggerInfo("Attack", animation), damage);

    /// <inheritdoc cref="Final(int, float)"/>
    public static DamageObject Final(AnimatorTriggerInfo animation, float damage) => new()
    {
        AttackTrigger = animation,
        Data = new DamageData { Damage = damage, Attributes = [DamageAttributesUtility.KnockDown] },
        Effects = new DamageEffects { Sound = new SoundKey(SoundName.HeavyStrike), ShakeCamera = 0.5f },
        Collider = Ahead(),
        Reactions = new ReactionsDataPack { Reactions = [new KnockdownReactionData()] },
    };

    private static DamageCollider Ahead() => new() { Collider = new Vector3(1.6f, 1.8f, 1.8f), ForwardOffset = 1f, HeightOffset = 0.9f };
}
