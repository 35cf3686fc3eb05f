using System.Numerics;
using Skyline.Ai.Series;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework.Search;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Content.Enemies.Shared;

/// <summary>The attacks and hits that several kinds of enemy share.</summary>
public static class EnemyAttacks
{
    /// <summary>The gap from which a fist or a baton connects.</summary>
    public static readonly Vector2 MeleeRange = AttackSeries.Within(0.8f);

    /// <summary>Plays the attacks one after another, each with its own wind-up.</summary>
    public static AttackSkillModel Melee(string key, int priority, params DamageObject[] attacks) =>
        new ComboModel { OptimalUsageDistance = new Vector2(0f, 2f), Attacks = [.. attacks] }
            .InitModel(new AttackSkillModel { Key = key, BreakPriority = priority });

    /// <summary>All attacks in one animation, which they name.</summary>
    public static AttackSkillModel Flurry(string key, int priority, params DamageObject[] attacks) =>
        new ComboModel
        {
            OptimalUsageDistance = new Vector2(0f, 2f),
            UseSingleAnimation = true,
            SingleAnimation = attacks[0].AttackTrigger,
            Attacks = [.. attacks],
        }
        .InitModel(new AttackSkillModel { Key = key, BreakPriority = priority });

    /// <summary>The shove with which shooters keep a hero off.</summary>
    public static DamageObject Kick() => ComboHits.Light(Triggers.StreetAttack[1], 9f, hit: 1);

    /// <summary>Every armed kind needs this: an enemy without an available series picks no target.</summary>
    public static SkillsSeriesConfig KickWhenDisarmed() =>
        AttackSeries.Of(Melee("Kick", HitPriority.Light, Kick()), MeleeRange, new WeaponCondition { IsEquipped = false });

    public static DamageObject Bullet(AnimatorTriggerInfo animation, float damage)
    {
        var bullet = ComboHits.Light(animation, damage, hit: 1);
        bullet.Data.Attributes.Add(DamageAttributesUtility.Ranged);
        bullet.Effects.TargetBone = HumanBone.Chest;
        return bullet;
    }

    /// <summary>A knockdown for everybody in the circle around the attacker.</summary>
    public static DamageObject Blast(AnimatorTriggerInfo animation, float damage, float radius)
    {
        // A square of about the circle's area.
        var side = radius * 1.6f;
        var blast = ComboHits.Final(animation, damage);
        blast.Collider = blast.Collider with { Collider = new Vector3(side, 2f, side), ForwardOffset = 0f };
        return blast;
    }

    /// <summary>Flattens its victim on the spot. A charge would hit one who was thrown ahead again, or have him land on its head.</summary>
    public static DamageObject Trample(AnimatorTriggerInfo animation, float damage, float radius)
    {
        var hit = Blast(animation, damage, radius);
        hit.Reactions.Reactions[0] = new FallDownReactionData();
        return hit;
    }

    /// <summary>The height curve of something thrown.</summary>
    public static Curve Arc() => new(new CurveKey(0f, 0f, 4f, 4f), new CurveKey(1f, 0f, -4f, -4f));

    /// <summary>Finds a target in any direction, also behind allies.</summary>
    /// <param name="reach">In metres.</param>
    /// <param name="condition">When he looks for one; without it, whenever he is alive.</param>
    public static SearchUnitConfig AnyTarget(float reach, IUnitCondition? condition = null) => new()
    {
        TargetsCount = (1, int.MaxValue),
        UnitConditions = condition ?? AttributeConditions.IsAlive,
        TargetConditions = AttributeConditions.IsAlive,
        AllowObstaclesBetween = true,
        ScanMethod = VolumeScanMethod.Angle,
        AngleScanVolumeConfig = new AngleScanVolumeConfig
        {
            AvailableDistance = new Vector2(0f, reach), HorizontalViewAngle = 180f, VerticalViewAngle = 180f,
        },
    };
}
