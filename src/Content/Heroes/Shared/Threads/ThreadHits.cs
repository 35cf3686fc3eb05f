using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The hits of the thread moves, and what they do to their victims.</summary>
public static class ThreadHits
{
    /// <summary>Seconds that a launched or juggled enemy hangs in the air, waiting for the next hit.</summary>
    private const float HangTime = 0.9f;

    private const float LaunchHeight = 2.2f;

    public static DamageObject Launch(float damage) => Heavy(
        ThreadAnimations.Launch,
        damage,
        new LaunchUpReactionData
        {
            HitInfo = Triggers.KnockDownUp[1],
            HeightCurveData = new() { ValueScaler = LaunchHeight, Curve = Curve.Smooth((0f, 0f), (0.12f, 0.6f), (0.35f, 0.97f), (1f, 1f)) },
        },
        Float(0.5f),
        new FallDownReactionData());

    public static DamageObject Juggle(float damage) =>
        Replacing(ComboHits.Light(new AnimatorTriggerInfo(), damage, 0), Float(HangTime), new FallDownReactionData());

    public static DamageObject Knockdown(float damage) => ComboHits.Final(new AnimatorTriggerInfo(), damage);

    /// <summary>Leaves the victim on its feet and dazed.</summary>
    public static DamageObject Daze(float damage, float seconds) => Heavy(
        new AnimatorTriggerInfo(), damage, new HitReactionData { HitIndex = 0 }, Stun(Triggers.Stun, seconds));

    public static DamageObject Yank(float damage) => Replacing(
        ComboHits.Light(new AnimatorTriggerInfo(), damage, 0).ByStrand().WithoutHitStop(),
        Stun(Triggers.Tossed[2], 0.36f),
        Stun(Triggers.Stun, 1.6f));

    /// <summary>For a victim that has just come down hard.</summary>
    public static DamageObject Slam(float damage, params UnitReactionData[] reactions)
    {
        var slam = Heavy(new AnimatorTriggerInfo(), damage, reactions);
        slam.Effects.Effect = new EffectSelector(EffectTags.HeavyHit);
        slam.Effects.Sound = Sounds.HeavyLand;
        slam.Effects.ShakeCamera = 1.6f;
        return slam;
    }

    /// <summary>Knocks down everybody within so many metres of a point.</summary>
    public static DamageObject Splash(float damage, float radius) => new(Knockdown(damage))
    {
        Collider = new DamageCollider { Collider = new Vector3(2f * radius, 2.4f, 2f * radius), HeightOffset = 0.4f },
    };

    public static DamageObject Bind(float damage, float seconds) => Thread(damage, new WebDisableReactionData
    {
        DisableDuration = seconds,
        StunnInfo = Triggers.Bound[0],
        IdleInfo = Triggers.Bound[1],
        IdleExitInfo = Triggers.Bound[2],
        AvatarMeshElement = AvatarMeshElement.Web,
    });

    /// <summary>What <see cref="Bind"/> becomes where webs are not shown.</summary>
    public static DamageObject Numb(float damage, float seconds) => Thread(damage, Stun(Triggers.Stun, seconds));

    /// <summary>A blow that keeps its victim standing for the last one of a finisher, which alone hurts him.</summary>
    public static DamageObject Staged(int hit) =>
        Replacing(ComboHits.Light(new AnimatorTriggerInfo(), damage: 0f, hit), Stun(Triggers.Hit[hit], 1.5f), new CheckDeathReactionData());

    /// <summary>The strand that holds its victim for a finisher.</summary>
    public static DamageObject Catch() => Staged(hit: 1).ByStrand().WithoutHitStop();

    /// <summary>Lets a hit look and sound like a strand instead of a fist.</summary>
    public static DamageObject ByStrand(this DamageObject hit)
    {
        hit.Effects.Effect = new EffectSelector(EffectTags.WebHit);
        return hit.With(Sounds.StrandHold);
    }

    /// <summary>The last blow of a finisher.</summary>
    public static DamageObject Finishing(float damage)
    {
        var blow = Knockdown(damage).With(DamageAttributesUtility.NoFocus).AsClimax();
        blow.Effects.Effect = new EffectSelector(EffectTags.Finish);

        // The limb that it would be on turns and flies off.
        blow.Effects.DetachEffect = true;
        return blow;
    }

    private static DamageObject Thread(float damage, UnitReactionData reaction) => new()
    {
        Data = new DamageData { Damage = damage, Attributes = [DamageAttributesUtility.Ranged] },
        Effects = new DamageEffects { Effect = new EffectSelector(EffectTags.WebHit), Sound = Sounds.StrandHold },
        Reactions = new ReactionsDataPack { Reactions = [reaction] },
    };

    private static DamageObject Heavy(AnimatorTriggerInfo animation, float damage, params UnitReactionData[] reactions)
    {
        var hit = Replacing(ComboHits.Final(animation, damage), reactions);
        hit.Data.Attributes.Remove(DamageAttributesUtility.KnockDown);
        return hit;
    }

    private static DamageObject Replacing(DamageObject hit, params UnitReactionData[] reactions) =>
        new(hit) { Reactions = new ReactionsDataPack { Reactions = [.. reactions] } };

    private static StunnReactionData Stun(AnimatorTriggerInfo animation, float seconds) =>
        new() { StunnAnimation = animation, RecoveryDuration = seconds };

    private static StunnReactionData Float(float seconds) => new()
    {
        StunnAnimation = Triggers.Tossed[0],
        RecoveryDuration = seconds,
        TemporaryAttributes = [UnitAttributesUtility.InAir, UnitAttributesUtility.FloatInAir],
    };
}
