using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework.Usage;
using Skyline.Skills.Traversal.Evading;
using Skyline.Skills.Traversal.Walls;
using Skyline.Units.Presets;

namespace Skyline.Content.Heroes.Valdric.Skills;

/// <summary>Valdric's skill models. One instance per game, because skills and movement compare the models by reference.</summary>
public sealed class ValdricSkills
{
    public ValdricFlight Flight { get; } = new();

    public ValdricAttacks Attacks { get; } = new();

    public ValdricFinishers Finishers { get; } = new();

    public EvadeSkillModel Evade { get; } = Dodges.Create("Valdric", speed: 10.5f);

    /// <summary>Few and heavy blows.</summary>
    public ComboAttackSkillModel Attack { get; } = Combos.Create(
        "Valdric", reach: 12f, leapDamage: 10f,
        [ComboHits.Light(2, 10f, 2), ComboHits.Light(5, 11f, 3), ComboHits.Final(4, 17f)],
        [ComboHits.Light(0, 9f, 0), ComboHits.Light(1, 11f, 1), ComboHits.Final(3, 17f)]);

    public BeginWallRunningSkillModel BeginWallRun { get; } = WallRuns.CreateStart("Valdric");

    public WallRunningJumpSkillModel WallJump { get; } = WallRuns.CreateJump("Valdric", force: 15f);

    public UnitSkillsDecoder CreateDecoder(UnitPreset preset) => new()
    {
        Preset = preset,
        Decoder = new SkillsDecoderConfiguration
        {
            DecodedSkills =
            [
                HeroSkills.Decode("ValdricAttack", Attack),
                HeroSkills.Decode("ValdricGliding", Flight.TakeOff),
                HeroSkills.Decode("ValdricWallRun"),
                HeroSkills.Decode("ValdricEvasion", Evade),
                .. Attacks.Decode(),
                .. Finishers.Decode(),
                HeroSkills.Decode("ValdricDashEscape", Flight.Updraught),
                HeroSkills.Decode("ValdricAccelerator", Flight.Tailwind),
            ],
        },
        ActiveSkillsResources = new SkillsResources
        {
            ResourcesList =
            [
                new(Attack, SkillIcons.Strike()), new(Flight.TakeOff, ValdricIcons.Wings(), "action.Valdric.Glide"),
                new(Flight.Updraught, ValdricIcons.Updraught(), "action.Valdric.Gust"),
                new(Evade, SkillIcons.Evasion()), new(Attacks.ShieldRain, ValdricIcons.Shield()), new(Attacks.ColdSnap, ValdricIcons.Axe()),
                new(Attacks.Whiteout, ValdricIcons.Gale()), new(Finishers.Selector, ThreadIcons.Finisher()),
            ],
        },
        ActiveSkillsSequence = new ActiveSkillsUsageSequence
        {
            SkillsExecutionOrderByFamily =
            [
                HeroSkills.Button(SkillFamilies.Attack, Attacks.Splash, Attack),
                HeroSkills.Button(SkillFamilies.Shoot, Attacks.Throws),
                HeroSkills.Button(SkillFamilies.Special, Attacks.Specials),
                HeroSkills.Button(SkillFamilies.Gadget, Attacks.Whiteout),
                HeroSkills.Button(SkillFamilies.Ultimate, Finishers.All),
                HeroSkills.Button(SkillFamilies.Sprint, Flight.Tailwind, Flight.Updraught),
                HeroSkills.Button(SkillFamilies.Jump, Flight.TakeOff),
                HeroSkills.Button(SkillFamilies.Evade, Evade),
            ],
            SkillInterruptors =
            [
                HeroSkills.After(Attack, [Evade, Flight.TakeOff, Flight.Updraught, .. Attacks.All, .. Finishers.All]),
                HeroSkills.After(Flight.TakeOff, Flight.Updraught),
                .. Attacks.All.Select(move => HeroSkills.After(move, [Evade, .. Finishers.All])),
            ],
            SkillRunsAsSequence =
            [
                HeroSkills.After(Evade, [.. Attacks.All, Attack, .. Finishers.All, Flight.Tailwind, Flight.Updraught, Flight.TakeOff]),
                .. Attacks.Specials.Select(move => HeroSkills.After(move, [Attacks.Splash, Attack, .. Attacks.Throws])),
                .. Attacks.Throws.Select(move => HeroSkills.After(move, [Attacks.Splash, Attack, .. Attacks.Specials])),
            ],
        },
    };
}
