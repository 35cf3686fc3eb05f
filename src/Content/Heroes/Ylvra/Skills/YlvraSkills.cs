using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.Usage;
using Skyline.Skills.Traversal.Teleporting;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Content.Heroes.Ylvra.Skills;

/// <summary>Ylvra's skill models. One instance per game, because skills and movement compare the models by reference.</summary>
public sealed class YlvraSkills() : ThreadHeroSkills("Ylvra", reach: 22f)
{
    /// <summary>A ribbon fetches whoever keeps his distance, then come the kicks.</summary>
    public override ComboAttackSkillModel Attack { get; } = Combos.Create(
        "Ylvra", reach: new(14f) { Blow = 3.4f }, leapDamage: 9f,
        [Ribbon(8f), ComboHits.Light(3, 9f, 2), ComboHits.Final(7, 15f)],
        [Ribbon(7f), ComboHits.Light(3, 9f, 2), ComboHits.Final(6, 15f)]);

    /// <summary>A dodge that is held on ends behind an enemy.</summary>
    public TeleportationSkillModel Teleport { get; } = new()
    {
        Key = "Ylvra",
        SkillFamily = SkillFamilies.Evade,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Unstoppable,
        ChargeCooldown = 1f,
        TakeChargeOnComplete = true,
        SearchConfig = TargetSearches.Within(22f, ThreadTargets.IsGrounded, ThreadTargets.IsStanding),
        Attributes = [UnitAttributesUtility.Invulnerable],
        TpBeginAnimation = YlvraClips.Teleport[0],
        TpCompleteAnimation = YlvraClips.Teleport[1],
        ReleaseUnitDelay = 0.08f,
        HideMeshEvent = YlvraClips.Hide,
        ShowMeshEvent = YlvraClips.Show,
        TpPointModel = new BehindUnitsBackPositionsModel(),
    };

    public UnitSkillsDecoder CreateDecoder(UnitPreset preset) => new()
    {
        Preset = preset,
        Decoder = new SkillsDecoderConfiguration
        {
            DecodedSkills =
            [
                .. BasicSkills,
                HeroSkills.Decode("YlvraTeleportation", Teleport),
                HeroSkills.Decode("YlvraAirStrike", Threads.Specials.AirStrike),
                HeroSkills.Decode("YlvraWebShot", Threads.Shot),
                .. Threads.Decode(movePrefix: "Ylvra"),
            ],
        },
        ActiveSkillsResources = new SkillsResources { ResourcesList = [.. BasicIcons] },
        ActiveSkillsSequence = new ActiveSkillsUsageSequence
        {
            SkillsExecutionOrderByFamily =
            [
                .. BasicButtons.Where(static button => button.SkillFamily != SkillFamilies.Evade),
                HeroSkills.Button(SkillFamilies.Evade, Evade, Teleport),
            ],
            SkillInterruptors = [.. Interruptions, HeroSkills.After(Evade, Teleport)],
            SkillRunsAsSequence = [.. FollowUps, HeroSkills.After(Teleport, AfterDodge)],
        },
    };

    /// <summary>
    /// Draws the victim closer. Like any thread it gets past a shield; whoever blocked it would stay out of reach of the kicks.
    /// </summary>
    private static DamageObject Ribbon(float damage)
    {
        var lash = ComboHits.Light(YlvraClips.Ribbon, damage, hit: 1).ByStrand();
        lash.Data.Attributes.AddRange([DamageAttributesUtility.PullToSource, DamageAttributesUtility.Ranged]);
        lash.Reactions.Reactions.OfType<HitReactionData>().Single().DisableControlDistance = false;
        return lash;
    }
}
