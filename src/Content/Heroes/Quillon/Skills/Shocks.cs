using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Combat.Senders;
using Skyline.Combat.Senders.Modificators;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Quillon.Skills;

/// <summary>Hits that leave their victim twitching, and the rule that lets an upgrade lengthen that.</summary>
public static class Shocks
{
    private static readonly DamageAttribute Shocking = new(nameof(Shocking));

    public static DamageObject Hit(float damage, float seconds)
    {
        var hit = ComboHits.Light(new AnimatorTriggerInfo(), damage, hit: 1);
        hit.Data.Attributes.Add(Shocking);
        hit.Effects.Effect = new EffectSelector(QuillonEffects.Shock);
        hit.Effects.Sound = QuillonSounds.SparkHit;
        hit.Reactions.Reactions[0] = new StunnReactionData { StunnAnimation = Triggers.Stun, RecoveryDuration = seconds };
        return hit;
    }

    public static DamageObject Ranged(float damage, float seconds)
    {
        var hit = Hit(damage, seconds);
        hit.Data.Attributes.Add(DamageAttributesUtility.Ranged);
        hit.Effects.SlowMotion = false;
        return hit;
    }

    public static ModificationConfig CreateDurationRule() => new()
    {
        Condition = AttributeConditions.IsAlive,
        DamageAttribute = new DamageAttributeCondition { Attribute = Shocking },
        Modificators = [new StunDurationModificator { StatScaler = StatsUtility.SCALE_SHOCKING_DURATION }],
    };
}
