using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Controls;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Weapons;
using Skyline.Skills.Framework.Usage;
using Skyline.Skills.Traversal.Evading;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Skills.Traversal.Swinging;
using Skyline.Skills.Traversal.Walls;
using Skyline.Skills.Traversal.Zipping;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Velkar.Skills;

/// <summary>Velkar's skill models. One instance per game, because skills and movement compare the models by reference.</summary>
public sealed class VelkarSkills
{
    public VelkarSkills()
    {
        Jump = VelkarSwing.MakeJump();
        Swing = VelkarSwing.Make(Jump, "Velkar", ButtonState.Press);
        SwingOn = VelkarSwing.Make(Jump, "VelkarOn", ButtonState.Hold);
    }

    public JumpSkillModel Jump { get; }

    public WebSwingingSkillModel Swing { get; }

    /// <summary>Takes up swinging again after a landing, a wall or a dodge, as long as the button stays down.</summary>
    public WebSwingingSkillModel SwingOn { get; }

    public WebZipSkillModel Zip { get; } = VelkarZip.Make();

    public EvadeSkillModel Evade { get; } = Dodges.Make("Velkar", speed: 9f);

    /// <summary>Quick fists, in fours.</summary>
    public ComboAttackSkillModel Attack { get; } = Combos.Make(
        "Velkar", reach: 12f, leapDamage: 9f,
        [ComboHits.Light(0, 6f, 0), ComboHits.Light(1, 7f, 1), ComboHits.Light(2, 8f, 2), ComboHits.Final(3, 14f)],
        [ComboHits.Light(1, 7f, 0), ComboHits.Light(2, 8f, 2), ComboHits.Light(5, 8f, 3), ComboHits.Final(7, 14f)]);

    public ThreadMoves Threads { get; } = new("Velkar", reach: 16f);

    public VelkarGadgets Gadgets { get; } = new();

    public WeaponInteractionSkillModel Interaction { get; } = new()
    {
        Key = "Velkar",
        SkillFamily = SkillFamilies.Interaction,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Light,
        SearchConfig = TargetSearches.NobodyOnTheGround(),
        PickUpStrangeWeapon = true,
        PickUpAnimation = Triggers.PickUp,
        DropForce = 3f,
        DropVerticalForce = 0.6f,
    };

    public BeginWallRunningSkillModel BeginWallRun { get; } = WallRuns.MakeStart("Velkar");

    public WallRunningJumpSkillModel WallJump { get; } = WallRuns.MakeJump("Velkar", force: 15f);

    public WallRunningWebJumpSkillModel RoofWebJump { get; } = VelkarWalls.MakeRoofJump();

    public WallRunningSimplyJumpWebSkillModel WallWebJump { get; } = VelkarWalls.MakeWallJump();

    public UnitSkillsDecoder MakeDecoder(UnitPreset preset) => new()
    {
        Preset = preset,
        Decoder = new SkillsDecoderConfiguration
        {
            DecodedSkills =
            [
                HeroSkills.Decode("VelkarAttack", Attack),
                HeroSkills.Decode("VelkarWebSwing", Swing, SwingOn),
                HeroSkills.Decode("VelkarWebZip", Zip),
                HeroSkills.Decode("VelkarWallRun"),
                HeroSkills.Decode("VelkarEvasion", Evade),
                HeroSkills.Decode("WebShot", Threads.Specials.AirStrike),
                HeroSkills.Decode("WeaponInteraction", [Interaction], HeroSkills.Raise("Club", StatsUtility.BASE_DAMAGE, 5f)),
                .. Threads.Decode(movePrefix: ""),
                .. Gadgets.Decode(Threads.Shot),
            ],
        },
        ActiveSkillsResources = new SkillsResources
        {
            ResourcesList =
            [
                new(Attack, SkillIcons.Strike()), new(Swing, SkillIcons.Swing()), new(Zip, SkillIcons.Zip()),
                new(Evade, SkillIcons.Evasion()),
                new(Interaction, SkillIcons.Club()),
                new(Gadgets.Knuckles, VelkarIcons.Knuckles()),
                .. Threads.Buttons,
            ],
        },
        ActiveSkillsSequence = new ActiveSkillsUsageSequence
        {
            SkillsExecutionOrderByFamily =
            [
                HeroSkills.Button(SkillFamilies.Attack, Threads.AttacksBefore(Attack)),
                HeroSkills.Button(SkillFamilies.Special, Threads.Specials.Launcher, Threads.Specials.AirStrike),
                HeroSkills.Button(SkillFamilies.Gadget, Threads.Shot, Gadgets.Turret),
                HeroSkills.Button(SkillFamilies.Ultimate, Threads.Finishers.Selector),
                HeroSkills.Button(SkillFamilies.Interaction, Interaction),
                HeroSkills.Button(SkillFamilies.WebSwing, Swing, SwingOn),
                HeroSkills.Button(SkillFamilies.WebZip, Zip),
                HeroSkills.Button(SkillFamilies.Evade, Evade),
            ],
            SkillInterruptors =
            [
                HeroSkills.After(Attack, Evade, Swing, Zip, Threads.Air.Launcher, Threads.Specials.Launcher),
                HeroSkills.After(Swing, Zip, Evade, Attack),
                HeroSkills.After(SwingOn, Zip, Evade, Attack),
                .. Threads.Cancellable.Select(move => HeroSkills.After(move, Evade)),
            ],
            SkillRunsAsSequence =
            [
                HeroSkills.After(Attack, Threads.Finishers.Selector, Threads.Shot),
                HeroSkills.After(Evade, Attack, Threads.Specials.Launcher),
                HeroSkills.After(Zip, Swing),
                .. Threads.Specials.Strikes.Select(strike => HeroSkills.After(strike, Threads.Air.Launcher, Attack)),
                HeroSkills.After(Threads.Specials.Yank, Threads.Air.Launcher, Attack),
                .. Threads.FollowUps,
            ],
        },
    };
}
