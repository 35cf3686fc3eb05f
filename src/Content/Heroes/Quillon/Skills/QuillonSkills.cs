using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Movement.States;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework.Passive.Stats;
using Skyline.Skills.Framework.Usage;
using Skyline.Skills.Traversal.Dashing;
using Skyline.Skills.Traversal.Evading;
using Skyline.Skills.Traversal.Leaping;
using Skyline.Skills.Traversal.Walls;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Content.Heroes.Quillon.Skills;

/// <summary>Quillon's skill models. One instance per game, because skills and movement compare the models by reference.</summary>
public sealed class QuillonSkills
{
    private static readonly GromdarJumpData Spring = new() { PushAnimation = QuillonClips.Hurdle[2], FlyAnimation = Triggers.Jump };

    private static readonly GromdarJumpData EdgeLeap = new() { PushAnimation = QuillonClips.Hurdle[0], FlyAnimation = QuillonClips.Hurdle[1] };

    /// <summary>The long, flat leap of a runner.</summary>
    public GromdarJumpSkillModel Leap { get; } = new()
    {
        Key = "QuillonLeap",
        SkillFamily = SkillFamilies.Jump,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = 2,

        // On a wall the button belongs to the wall run.
        SearchConfig = TargetSearches.Nobody(AttributeConditions.LacksAll(UnitAttributesUtility.InAir, UnitAttributesUtility.WallRunning)),
        StandstillJump = Spring,
        MoveJump = Spring,
        MinJumpHeight = 4.37f,
        MaxJumpHeight = 4.37f,
        HighJumpHoldTime = 1f,
        VelocityToExit = 4f,
        EnableInputControls = true,
        RotateSpeed = 300f,
        JoystickExtraSpeed = 0.03f,
        AccelerateSettings = new GroundedAccelerationMovementSettings { MaxSpeed = 10f },
    };

    /// <summary>A burst that outlasts the next one's wait and a leap: whoever keeps the button down keeps the speed.</summary>
    public MovementDashSkillModel Sprint { get; } = new()
    {
        Key = "Quillon",
        SkillFamily = SkillFamilies.Sprint,
        UseButtonTrigger = ButtonState.Press | ButtonState.Hold,
        AllowRun = true,
        ChargeCooldown = 2f,

        // Only the run on the ground carries it: anywhere else the held button would waste its charge.
        SearchConfig = TargetSearches.Nobody(AttributeConditions.LacksAll(
            UnitAttributesUtility.InAir, UnitAttributesUtility.Landing, UnitAttributesUtility.WallRunning,
            UnitAttributesUtility.BeginWallRunning, UnitAttributesUtility.TakingDamage)),
        DashAnimation = Triggers.Dash,
        PassiveSkill = new SetMaxMovementSpeedPassiveSkillModel { Key = "QuillonSprint", MaxSpeed = 14f, Duration = 3.5f },
    };

    /// <summary>What a sprint becomes at a roof's edge.</summary>
    public GromdarJumpSkillModel Hurdle { get; } = new()
    {
        Key = "Quillon",
        BreakPriority = 2,

        // Turned round against his own speed, he pushes off as from a standstill.
        StandstillJump = EdgeLeap,
        MoveJump = EdgeLeap,
        MinJumpHeight = 7f,
        MaxJumpHeight = 7f,
        HighJumpHoldTime = 1f,
        VelocityToExit = 3f,
        AccelerateSettings = new GroundedAccelerationMovementSettings(),
    };

    public QuillonAttacks Attacks { get; } = new();

    public EvadeSkillModel Evade { get; } = Dodges.Create("Quillon", speed: 16f);

    /// <summary>Longer and lighter combos than any other hero's.</summary>
    public ComboAttackSkillModel Attack { get; } = Combos.Create(
        "Quillon", reach: new(16f) { Run = 8f }, leapDamage: 7f,
        [
            ComboHits.Light(0, 5f, 0), ComboHits.Light(5, 6f, 3), ComboHits.Light(1, 6f, 1), ComboHits.Light(2, 7f, 2),
            ComboHits.Final(6, 13f),
        ],
        [
            ComboHits.Light(0, 5f, 0), ComboHits.Light(1, 6f, 1), ComboHits.Light(5, 6f, 3), ComboHits.Light(0, 6f, 0),
            ComboHits.Final(3, 13f),
        ]);

    public BeginWallRunningSkillModel BeginWallRun { get; } = WallRuns.CreateStart("Quillon");

    public WallRunningJumpSkillModel WallJump { get; } = WallRuns.CreateJump("Quillon", force: 17f);

    public UnitSkillsDecoder CreateDecoder(UnitPreset preset) => CreateDecoder(preset, new QuillonFinishers(preset));

    private UnitSkillsDecoder CreateDecoder(UnitPreset preset, QuillonFinishers finishers) => new()
    {
        Preset = preset,
        Decoder = new SkillsDecoderConfiguration
        {
            DecodedSkills =
            [
                HeroSkills.Decode("QuillonAttack", Attack),
                HeroSkills.Decode("QuillonSprint", [Sprint], new QuillonAutoJumpPassiveSkillModel
                {
                    Key = "Quillon", MinimalVelocityToJump = 11f, DistanceToEdgeToJump = 1.6f, JumpSkillModel = Hurdle,
                }),
                HeroSkills.Decode("QuillonLeap", Leap),
                HeroSkills.Decode("QuillonWallRun"),
                HeroSkills.Decode("QuillonEvasion", Evade),
                .. Attacks.Decode(),
                .. finishers.Decode(),
            ],
        },
        ActiveSkillsResources = new SkillsResources
        {
            ResourcesList =
            [
                new(Attack, QuillonIcons.Spark()), new(Leap, SkillIcons.Leap()), new(Sprint, SkillIcons.Sprint()),
                new(Evade, SkillIcons.Evasion()), new(Attacks.Shoot, QuillonIcons.Bolt()), new(Attacks.DashStrike, QuillonIcons.Dash()),
                new(Attacks.Grenade, QuillonIcons.Baton()), new(finishers.Launcher, QuillonIcons.Bike()),
            ],
        },
        ActiveSkillsSequence = new ActiveSkillsUsageSequence
        {
            SkillsExecutionOrderByFamily =
            [
                HeroSkills.Button(SkillFamilies.Attack, Attacks.PowerStrike, Attack),
                HeroSkills.Button(SkillFamilies.Shoot, Attacks.Shots),
                HeroSkills.Button(SkillFamilies.Special, Attacks.Dashes),
                HeroSkills.Button(SkillFamilies.Gadget, Attacks.Grenade),
                HeroSkills.Button(SkillFamilies.Ultimate, finishers.Launcher),
                HeroSkills.Button(SkillFamilies.Sprint, Sprint),
                HeroSkills.Button(SkillFamilies.Jump, Leap),
                HeroSkills.Button(SkillFamilies.Evade, Evade),
            ],
            SkillInterruptors =
            [
                HeroSkills.After(Attack, [Evade, Leap, .. Attacks.All, finishers.Launcher]),
                HeroSkills.After(Sprint, [Evade, Leap, .. Attacks.All, Attack, finishers.Launcher]),
                HeroSkills.After(Leap, Attack),
                .. Attacks.All.Select(move => HeroSkills.After(move, Evade, finishers.Launcher)),
            ],
            SkillRunsAsSequence =
            [
                HeroSkills.After(Evade, [.. Attacks.All, Attack, finishers.Launcher, Sprint, Leap]),
                .. Attacks.Shots.Select(shot => HeroSkills.After(shot, [Attacks.PowerStrike, Attack, .. Attacks.Dashes])),
                .. Attacks.Dashes.Select(dash => HeroSkills.After(dash, Attacks.PowerStrike, Attack)),
            ],
        },
    };
}
