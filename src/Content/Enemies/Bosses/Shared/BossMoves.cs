using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Ground;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Combat.Throws;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Traversal.Teleporting;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Content.Enemies.Bosses.Shared;

/// <summary>The moves that several bosses share, each with clips and effects of his own.</summary>
internal static class BossMoves
{
    private const float LeapRadius = 3f;

    /// <summary>The trigger's variants are the tell, the run and the stop.</summary>
    public static RageRunSkillModel Charge(TriggerId clips, float damage, float distance, float width = 1.1f) => new()
    {
        Key = "Charge",
        BreakPriority = HitPriority.Unstoppable,
        LongAttack = Trample(clips[1], damage, width),
        RunningDistance = distance,
        RunningDuration = BossClips.RunLength - 0.05f,
        BeginAnimation = clips[0],
        RunAnimation = clips[1],
        TurnAnimation = clips[2],
    };

    /// <summary>Vanishes and turns up behind the hero. The trigger's variants are the going and the coming.</summary>
    public static TeleportationSkillModel Teleport(TriggerId clips) => new()
    {
        Key = "Teleport",
        BreakPriority = HitPriority.Unstoppable,
        SearchConfig = EnemyAttacks.AnyTarget(reach: 25f),
        Attributes = [UnitAttributesUtility.Evading],
        TpBeginAnimation = clips[0],
        TpCompleteAnimation = clips[1],
        ReleaseUnitDelay = 0.3f,
        HideMeshEvent = BossClips.HideEvent,
        ShowMeshEvent = BossClips.ShowEvent,
        TpPointModel = new BehindUnitsBackPositionsModel(),
    };

    /// <summary>A fan of waves, low enough to jump over. Up close several of them hit.</summary>
    public static GroundKickSkillModel Waves(
        TriggerId clip, string projectile, int count, float degreesApart, float damage, float speed = 12f) => new()
        {
            Key = "Waves",
            BreakPriority = HitPriority.Unstoppable,
            SearchConfig = EnemyAttacks.AnyTarget(reach: 25f),
            GroundKickAnimation = clip,
            SentDamage = ComboHits.Final(clip, damage),
            ShakeCameraFactor = 1.2f,
            SpawnBone = HumanBone.RightFoot,
            ProjectileName = projectile,
            Lifetime = 1.3f,
            ProjectileSpeed = speed,
            AttackDeflectionAngles = [.. Enumerable.Range(0, count).Select(i => Maths.Up * ((i - (count - 1) / 2f) * degreesApart))],
        };

    /// <param name="clips">The trigger, whose variants are the crouch, the flight and the landing.</param>
    /// <param name="damage">Dealt to whoever is in the ring.</param>
    /// <param name="height">In metres.</param>
    /// <param name="effect">Shown on landing.</param>
    /// <param name="dive">The fraction of the flight in which he comes down.</param>
    /// <param name="climbReach">Within so many metres he leaps, between his first series, at whoever stands out of their way.</param>
    public static MagicJumpSkillModel Leap(
        TriggerId clips, float damage, float height, string effect, float dive = 0.55f, float climbReach = 0f) => new()
        {
            Key = "Leap",

            // The family from which an enemy serves itself while it waits.
            SkillFamily = climbReach > 0f ? SkillFamilies.Interaction : "",
            SearchConfig = climbReach > 0f ? EnemyAttacks.AnyTarget(climbReach, new IsOutOfTheWay(height)) : null,

            BreakPriority = HitPriority.Unstoppable,
            JumpBeginAnimation = clips[0],
            FlyAnimation = clips[1],
            LandAnimation = clips[2],
            MaxHeight = height,
            FlyAnimationDurationMultiplier = 1f,
            JumpAnimationFactor = 0.25f,
            InAirAnimationFactor = 0.75f - dive,
            LandAnimationFactor = dive,
            ShowAimDelay = 0.05f,
            AimScale = new Vector3(LeapRadius, 1f, LeapRadius),
            AimColor = GroundMarker.Danger,
            LandAttack = EnemyAttacks.Blast(clips[2], damage, LeapRadius - GroundMarker.BodyMargin),
            LandEffect = effect,
        };

    /// <summary>Throws something that leaves a harmful pool where it breaks.</summary>
    public static ThrowPoisonSkillModel Toss(
        string key, Template<PoisonContainer> thrown, AnimatorTriggerInfo clip, float damage, SoundDefinition sound, Color stain) => new()
        {
            Key = key,
            BreakPriority = HitPriority.Unstoppable,
            SearchConfig = EnemyAttacks.AnyTarget(reach: 25f),
            ThrowObject = thrown,
            MeshSpawnBone = HumanBone.RightHand,
            ThrowTrigger = clip,
            OptimalThrowDistance = 6f,
            FlyDuration = 0.9f,
            MaxHeight = 3.5f,
            HeightCurve = EnemyAttacks.Arc(),
            DisableCollisionsDetect = true,
            PoisonSettings = new PoisonSettings { Duration = 5.6f, AttacksCount = 7, Damage = Fumes(damage, sound, stain) },
        };

    /// <summary>They colour their victim instead of holding it, so that it can walk out of the pool.</summary>
    private static DamageObject Fumes(float damage, SoundDefinition sound, Color stain) => new()
    {
        Data = new DamageData { Damage = damage },
        Effects = new DamageEffects { Effect = new EffectSelector(EffectTags.Hit), Sound = sound, ShakeCamera = 0.2f },
        Reactions = new ReactionsDataPack { Reactions = [new PoisonHitReactionData { Duration = 0.5f, Color = stain }] },
    };

    /// <summary>It leaves the hero what he holds.</summary>
    private static DamageObject Trample(AnimatorTriggerInfo animation, float damage, float radius)
    {
        var hit = EnemyAttacks.Trample(animation, damage, radius);
        hit.Data.Attributes.Remove(DamageAttributesUtility.KnockDown);
        return hit;
    }

    /// <summary>Passes in the first stage while somebody stands above or below all that runs along the ground.</summary>
    private sealed class IsOutOfTheWay(float highest) : IUnitCondition
    {
        public bool IsPassed(IUnit unit)
        {
            var targets = unit.State.HealthStage == 0 ? unit.CombatManager.EnemyAround : [];
            for (var i = 0; i < targets.Count; i++)
            {
                if (targets[i] is { IsExist: true, Body: { IsGrounded: true } body }
                    && MathF.Abs(body.Position.Y - unit.Body.Position.Y) is var step && step > unit.Body.Height / 2f && step < highest)
                {
                    return true;
                }
            }

            return false;
        }
    }
}
