using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Finishers;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.Usage;

namespace Skyline.Content.Heroes.Valdric.Skills;

/// <summary>The moves of Valdric's Ultimate button: three blows for one enemy, an avalanche for a crowd.</summary>
public sealed class ValdricFinishers
{
    private const float Reach = 9f;

    public ValdricFinishers() => Selector = new FatalitySkillModel
    {
        Key = "Valdric",
        SkillFamily = SkillFamilies.Ultimate,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Ultimate,
        FatalityList = [ThreeBlows, Beating],
    };

    public FatalitySkillModel Selector { get; }

    public ContiniousAttacksSkillModel ThreeBlows { get; } =
        CreateBlows("Valdric", TargetSearches.ForUltimate(Reach, ThreadTargets.CanLeap), ThreadFinishers.FellingDamage);

    /// <summary>The three blows for whoever can't be thrown.</summary>
    public ContiniousAttacksSkillModel Beating { get; } =
        CreateBlows("ValdricBeating", TargetSearches.ForUltimateOnImmovable(Reach, ThreadTargets.CanLeap), ThreadFinishers.BossDamage);

    public UltimateSkillModel Avalanche { get; } = new()
    {
        Key = "Valdric",
        SkillFamily = SkillFamilies.Ultimate,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Ultimate,
        SearchConfig = TargetSearches.ForUltimateOnCrowd(ValdricEffects.AvalancheRadius),
        Combo = new ComboModel
        {
            Attacks =
            [
                new DamageObject(Frosted(ThreadHits.Finishing(95f)))
                {
                    AttackTrigger = ValdricClips.Finisher[2],
                    Collider = ThreadHits.Splash(0f, ValdricEffects.AvalancheRadius).Collider,
                },
            ],
        },
    };

    public ActiveSkillModel[] All => [Avalanche, Selector];

    public IEnumerable<DecodedSkill> Decode() =>
        [HeroSkills.Decode("ValdricFatality", Selector, ThreeBlows, Beating), HeroSkills.Decode("ValdricGrandFatality", Avalanche)];

    private static ContiniousAttacksSkillModel CreateBlows(string key, List<SearchUnitConfig> searches, float finalDamage) =>
        ThreadFinishers.CreateFlurry(
            key, searches, ValdricClips.Finisher[0], ValdricClips.Finisher[1],
            Bash(hit: 0), Bash(hit: 2), Frosted(ThreadHits.Finishing(finalDamage)));

    private static DamageObject Bash(int hit)
    {
        var blow = ThreadHits.Staged(hit);
        blow.Effects.Sound = ValdricSounds.BrassClang;
        return blow;
    }

    private static DamageObject Frosted(DamageObject blow)
    {
        blow.Effects.Effect = new EffectSelector(ValdricEffects.Shatter);
        return blow;
    }
}
