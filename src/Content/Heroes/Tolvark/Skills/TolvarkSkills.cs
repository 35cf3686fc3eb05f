using Skyline.Content.Heroes.Shared;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Skills.Graph;
using Skyline.Skills.Traversal.Evading;
using Skyline.Units.Presets;
using Skyline.Units.Stats;
using static Skyline.Content.Heroes.Shared.HeroSkills;

namespace Skyline.Content.Heroes.Tolvark.Skills;

/// <summary>Tolvark's skill models. One instance per game, because skills and movement compare the models by reference.</summary>
public sealed class TolvarkSkills
{
    public TolvarkJets Jets { get; } = new();

    public TolvarkMelee Melee { get; } = new();

    public TolvarkArsenal Arsenal { get; } = new();

    public EvadeSkillModel Evade { get; } = Dodges.Create("Tolvark", speed: 11f);

    public ContextBasedSkillModel Plunge { get; } = DepthCharge.Create();

    private ActiveSkillModel[] Attacks => [Melee.Dive, Melee.Uppercut, Melee.Combo];

    private ActiveSkillModel[] Shots => [Arsenal.Broadside, Arsenal.Salvo, Arsenal.Torpedo];

    private ActiveSkillModel[] Specials => [Melee.Torch, Melee.Wave];

    private ActiveSkillModel[] Ultimates => [Plunge, Melee.Maelstrom];

    /// <summary>The moves that a dodge can cut.</summary>
    private ActiveSkillModel[] Cancellable => [Arsenal.Salvo, Arsenal.Broadside, Arsenal.Beam, Melee.Torch];

    /// <summary>The moves that only an ultimate can cut.</summary>
    private ActiveSkillModel[] Committed => [Melee.Wave, Melee.Uppercut, Melee.Dive];

    public UnitSkillsDecoder CreateDecoder(UnitPreset preset) => new()
    {
        Preset = preset,
        Decoder = new SkillsDecoderConfiguration
        {
            DecodedSkills =
            [
                Decode("TolvarkAttack", Melee.Combo),
                Decode("TolvarkJump", Jets.Jump),
                Decode("TolvarkEvasion", Evade),
                Decode("TolvarkPunchHard", Melee.Uppercut),
                Decode("TolvarkAirPunchHard", Melee.Dive),
                Decode("TolvarkOneRocket", Arsenal.Torpedo),
                Decode("TolvarkFourRockets", Arsenal.Salvo),
                Decode("TolvarkSixRockets", Arsenal.Broadside),
                Decode("TolvarkWave", Melee.Wave),
                Decode("TolvarkEnergyBlade", Melee.Torch),
                Decode("TolvarkLaser", Arsenal.Beam),
                Decode("TolvarkFatalityBase", Melee.Maelstrom),
                Decode("TolvarkFatalityImproved", Plunge),
                Upgrade("TolvarkEnergyRecharger", Arsenal.Torpedo, StatsUtility.SKILL_CHARGE_COOLDOWN, -1.5f),
                Upgrade("TolvarkExtraFocusOnFullCombo", StatsUtility.ATTACK_POWER_COMBO_BONUS_SCALER, 1f),
                .. TolvarkGadgets.Decode(),
            ],
        },
        ActiveSkillsResources = new SkillsResources
        {
            ResourcesList =
            [
                new(Melee.Combo, SkillIcons.Strike()), new(Jets.Jump, TolvarkIcons.Jets(), "action.Tolvark.Rise"),
                new(Jets.Sink, TolvarkIcons.Sink(), "action.Tolvark.Sink"),
                new(Evade, SkillIcons.Evasion()), new(Arsenal.Torpedo, TolvarkIcons.Torpedoes(1)), new(Melee.Wave, TolvarkIcons.Wave()),
                new(Arsenal.Beam, TolvarkIcons.Beam(), "action.Tolvark.Beam"), new(Melee.Maelstrom, TolvarkIcons.Maelstrom()),
            ],
        },
        ActiveSkillsSequence = new ActiveSkillsUsageSequence
        {
            SkillsExecutionOrderByFamily =
            [
                Button(SkillFamilies.Attack, Attacks),
                Button(SkillFamilies.Shoot, Shots),
                Button(SkillFamilies.Special, Specials),
                Button(SkillFamilies.Gadget, Arsenal.Beam),
                Button(SkillFamilies.Ultimate, Ultimates),
                Button(SkillFamilies.Jump, Jets.Jump),
                Button(SkillFamilies.Evade, Evade),
            ],
            SkillInterruptors =
            [
                After(Melee.Combo, [Evade, Jets.Jump, Melee.Uppercut, .. Shots, .. Specials, Arsenal.Beam, .. Ultimates]),
                After(Arsenal.Torpedo, [Evade, .. Attacks, .. Ultimates]),
                After(Jets.Jump, [Melee.Combo, .. Ultimates]),
                .. Cancellable.Select(move => After(move, [Evade, .. Ultimates])),
                .. Committed.Select(move => After(move, Ultimates)),
            ],
            SkillRunsAsSequence =
            [
                After(Melee.Uppercut, Arsenal.Beam),
                After(Melee.Dive, Arsenal.Beam),
                After(Arsenal.Salvo, Attacks),
                After(Arsenal.Broadside, Attacks),
                After(Evade, [.. Attacks, .. Shots, .. Specials, Arsenal.Beam, .. Ultimates, Jets.Jump]),
            ],
        },
    };
}
