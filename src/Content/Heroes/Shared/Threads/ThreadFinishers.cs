using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Finishers;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Graph;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The moves of the Ultimate button, which take an ordinary enemy out at once and hurt a boss.</summary>
public sealed class ThreadFinishers
{
    /// <summary>As far as a strike: whoever is outlined can be finished.</summary>
    private const float MeleeReach = 12f;

    /// <summary>Fells any ordinary enemy.</summary>
    public const float FellingDamage = 180f;

    /// <summary>Costs a boss about as much as the ultimates that hit everybody.</summary>
    public const float BossDamage = 64f;

    /// <param name="key">Tells the heroes' moves apart.</param>
    /// <param name="reach">How far a strand flies.</param>
    public ThreadFinishers(string key, float reach)
    {
        Flurry = CreateThreadFlurry(key, TargetSearches.ForUltimate(MeleeReach, ThreadTargets.CanLeap), FellingDamage);
        Beating = CreateThreadFlurry($"{key}Beating", TargetSearches.ForUltimateOnImmovable(MeleeReach, ThreadTargets.CanLeap), BossDamage);
        Knee = CreateKnee(key);
        Flip = CreateFlip(key, reach * 1.3f);
        Selector = new FatalitySkillModel
        {
            Key = key,
            SkillFamily = SkillFamilies.Ultimate,
            UseButtonTrigger = ButtonState.Press,
            BreakPriority = HitPriority.Ultimate,
            FatalityList = [Flurry, Beating, Knee, Flip],
        };
    }

    public FatalitySkillModel Selector { get; }

    public ContiniousAttacksSkillModel Flurry { get; }

    /// <summary>The flurry for whoever can't be thrown.</summary>
    public ContiniousAttacksSkillModel Beating { get; }

    public KneeFinishSkillModel Knee { get; }

    public WebFlipStrikeSkillModel Flip { get; }

    /// <summary>A dash to one enemy and then blows in a single clip, each of which hits.</summary>
    public static ContiniousAttacksSkillModel CreateFlurry(
        string key, List<SearchUnitConfig> searches, AnimatorTriggerInfo dash, AnimatorTriggerInfo clip,
        params IEnumerable<DamageObject> blows) => new()
        {
            Key = key,
            SkillFamily = SkillFamilies.Ultimate,
            UseButtonTrigger = ButtonState.Press,
            BreakPriority = HitPriority.Ultimate,
            SearchConfig = searches[0],
            ExtraSearchConfigs = searches[1..],
            DashMinimalDistance = 1.5f,
            Dash = new DashConfig
            {
                JumpAnimation = dash,
                JumpCurve = Curve.Smooth((0f, 0f), (0.6f, 0.8f), (1f, 1f)),
                JumpToTargetOffsetVector = new Vector2(1.3f, 0f),
                PlayDamageAnimation = false,
            },
            SlideOffset = 0.55f,
            SlideDuration = 0.1f,
            Combo = new ComboModel { UseSingleAnimation = true, SingleAnimation = clip, Attacks = [.. blows] },
        };

    private static JumpAnimationSettings Jump(AnimatorTriggerInfo animation) => new()
    {
        Trigger = animation,
        HeightCurve = Curve.Smooth((0f, 0f), (0.6f, 0.95f), (1f, 1f)),
        DistanceCurve = Curve.Smooth((0f, 0f), (0.5f, 0.75f), (1f, 1f)),
    };

    private static ContiniousAttacksSkillModel CreateThreadFlurry(string key, List<SearchUnitConfig> searches, float finalDamage) =>
        CreateFlurry(
            key, searches, ThreadAnimations.Dash, ThreadAnimations.Finisher[0],
            [.. Enumerable.Range(0, 5).Select(static i => ThreadHits.Staged(hit: i % 4)), ThreadHits.Finishing(finalDamage)]);

    private static KneeFinishSkillModel CreateKnee(string key) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Ultimate,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Ultimate,
        SearchConfig = TargetSearches.ForUltimate(MeleeReach, ThreadTargets.CanLeap)[0],
        ExtraSearchConfigs = TargetSearches.ForUltimate(MeleeReach, ThreadTargets.CanLeap)[1..],
        PrepareAnimation = ThreadAnimations.Cast[0],
        JumpAnimation = Jump(ThreadAnimations.Leap[0]),
        JumpOffset = new Vector3(0.1f, -0.75f, 0f),
        AttackAnimation = ThreadAnimations.Finisher[1],
        LandAnimation = ThreadAnimations.Land[0],
        LandCompleteAnimation = ThreadAnimations.Land[1],
        WebImpactDamage = ThreadHits.Catch(),
        MainDamage = ThreadHits.Finishing(FellingDamage),
    };

    private static WebFlipStrikeSkillModel CreateFlip(string key, float reach) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Ultimate,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Ultimate,
        SearchConfig = TargetSearches.ForUltimate(reach, ThreadTargets.CanLeap)[0],
        ExtraSearchConfigs = TargetSearches.ForUltimate(reach, ThreadTargets.CanLeap)[1..],
        ShootAnimation = ThreadAnimations.Cast[0],
        PoolAnimation = ThreadAnimations.Coil[0],
        JumpAnimation = Jump(ThreadAnimations.Leap[2]),
        EndAnimation = ThreadAnimations.Finisher[2],
        WebImpactDamage = ThreadHits.Catch(),
        StrikeDamage = ThreadHits.Staged(hit: 0),
        LaunchDamage = ThreadHits.Finishing(FellingDamage),
    };
}
