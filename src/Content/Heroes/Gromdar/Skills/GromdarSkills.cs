using Skyline.Content.Heroes.Gromdar.Effects;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Skills.Framework.Passive.Focus;
using Skyline.Skills.Framework.Passive.Stats;
using Skyline.Skills.Framework.Usage;
using Skyline.Skills.Graph;
using Skyline.Skills.Traversal.Evading;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;
using Skyline.Units.Stats;
using static Skyline.Content.Heroes.Shared.HeroSkills;

namespace Skyline.Content.Heroes.Gromdar.Skills;

/// <summary>Gromdar's skill models. One instance per game, because skills and movement compare the models by reference.</summary>
public sealed class GromdarSkills
{
    public GromdarLeaps Leaps { get; } = new();

    public GromdarMelee Melee { get; } = new();

    public GromdarThrows Throws { get; } = new();

    public EvadeSkillModel Evade { get; } = Dodges.Create("Gromdar", speed: 10f);

    public ContextBasedSkillModel Charge { get; } = RageRun.Create();

    /// <summary>For a while he hits harder, and each hit heals him.</summary>
    public AddPassiveSkillModel SecondWind { get; } = new()
    {
        Key = "Gromdar",
        SkillFamily = SkillFamilies.Gadget,
        UseButtonTrigger = ButtonState.Hold,
        ChargeCooldown = 24f,
        PassiveSkill = new SetUnitStatsPassiveSkillModel
        {
            Key = "FastBlood",
            Duration = 8f,
            Stats =
            [
                // Added to each blow: a changed stat loses what his level gives it, for good.
                new(StatsUtility.BASE_DAMAGE, 6f, StatOperation.Plus),
                new(StatsUtility.VAMPIRISM_CHANCE, 100f, StatOperation.Plus),
                new(StatsUtility.VAMPIRISM_VALUE, 0.3f, StatOperation.Plus),
            ],
        },
    };

    private ActiveSkillModel[] Attacks => [Melee.Pounce, Melee.Combo];

    private ActiveSkillModel[] Stones => [Throws.Boulder, Throws.Stone];

    private ActiveSkillModel[] Specials => [Melee.Clap, Throws.Gravel];

    private ActiveSkillModel[] Gadgets => [SecondWind, Melee.Stamp];

    /// <summary>The moves that only an ultimate can cut.</summary>
    private ActiveSkillModel[] Committed => [Melee.Pounce, Melee.Stamp, .. Specials];

    public UnitSkillsDecoder CreateDecoder(UnitPreset preset) => new()
    {
        Preset = preset,
        Decoder = new SkillsDecoderConfiguration
        {
            DecodedSkills =
            [
                Decode("Gromdar_Attack", Melee.Combo),
                Decode("GromdarJump", [Leaps.Leap], Leaps.CreateObserver()),
                Decode("Gromdar_Evasion", Evade),
                Decode("RammingGromdar", [], CreateRamming()),
                Decode("Gromdar_RageRun", Charge),
                Decode("Gromdar_JumpStrike", Melee.Pounce),
                Decode("Gromdar_ThrowStone", Throws.Stone),
                Decode("Gromdar_ThrowBigStone", Throws.Boulder),
                Decode("Gromdar_ThrowGroundDust", Throws.Gravel),
                Decode("Gromdar_HandsClap", Melee.Clap),
                Decode("Gromdar_FeetClapWaveEmitter", Melee.Stamp),
                Decode("Gromdar_FastBlood", SecondWind),
                Decode("Gromdar_Earthquake", Melee.Earthquake),
                Decode("Gromdar_ExtraRageOnHitting", [], CreateFocusOnHit()),
                Decode("Gromdar_ExtraRageOnTakingDamage", [], CreateFocusOnDamage()),
            ],
        },
        ActiveSkillsResources = new SkillsResources
        {
            ResourcesList =
            [
                new(Melee.Combo, SkillIcons.Strike()), new(Leaps.Leap, SkillIcons.Leap()), new(Evade, SkillIcons.Evasion()),
                new(Charge, GromdarIcons.Charge(), "action.Gromdar.Charge"),
                new(Throws.Stone, GromdarIcons.Stone(), "action.Gromdar.Throw"), new(Throws.Gravel, GromdarIcons.Gravel()),
                new(Melee.Stamp, GromdarIcons.Stamp(), "action.Gromdar.Stamp"), new(Melee.Earthquake, GromdarIcons.Earthquake()),
            ],
        },
        ActiveSkillsSequence = new ActiveSkillsUsageSequence
        {
            SkillsExecutionOrderByFamily =
            [
                Button(SkillFamilies.Attack, Attacks),
                Button(SkillFamilies.Shoot, Stones),
                Button(SkillFamilies.Special, Specials),
                Button(SkillFamilies.Gadget, Gadgets),
                Button(SkillFamilies.Ultimate, Melee.Earthquake),
                Button(SkillFamilies.Sprint, Charge),
                Button(SkillFamilies.Jump, Leaps.Leap),
                Button(SkillFamilies.Evade, Evade),
            ],
            SkillInterruptors =
            [
                After(Melee.Combo, [Evade, Leaps.Leap, Melee.Pounce, Charge, .. Stones, .. Specials, .. Gadgets, Melee.Earthquake]),
                After(Charge, [Evade, Leaps.Leap, .. Attacks, Melee.Earthquake]),
                After(Leaps.Hang, Leaps.Leap, Evade),
                After(Leaps.Leap, Melee.Pounce),
                .. Stones.Select(stone => After(stone, Evade, Melee.Earthquake)),
                .. Committed.Select(move => After(move, Melee.Earthquake)),
            ],
            SkillRunsAsSequence =
            [
                After(Melee.Pounce, Gadgets),
                After(Evade, [.. Attacks, .. Stones, .. Specials, .. Gadgets, Melee.Earthquake, Charge, Leaps.Leap]),
            ],
        },
    };

    private static RammingGromdarPassiveSkillModel CreateRamming() => new()
    {
        Key = "Gromdar",
        CanHitAllCars = true,
        DamageToCar = 3,
        MinimalUnitVelocityToHit = 8f,
        MinimalVelocityToHit = 2f,
    };

    private static ExtraFocusOnHitPassiveSkillModel CreateFocusOnHit() => new()
    {
        Key = "Gromdar",
        FocusScaler = 0.5f,
        DisallowedDamageAttributes = [DamageAttributesUtility.NoFocus],
    };

    private static ExtraFocusOnTakingDamagePassiveSkillModel CreateFocusOnDamage() =>
        new() { Key = "Gromdar", HpToFocusConvertFactor = 4, Effect = GromdarEffects.Snort };
}
