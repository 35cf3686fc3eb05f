using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Movement.Machines;
using Skyline.Movement.States;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Skills.Traversal.Evading;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Skills.Traversal.Swinging;
using Skyline.Skills.Traversal.Walls;
using Skyline.Skills.Traversal.Zipping;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The skills that all thread heroes have: swinging, zipping and wall running, the thread moves, and how they chain.</summary>
public abstract class ThreadHeroSkills
{
    private readonly string _key;

    /// <param name="key">The hero's name.</param>
    /// <param name="reach">How far a strand flies in a fight.</param>
    protected ThreadHeroSkills(string key, float reach)
    {
        _key = key;
        Jump = ThreadSwing.CreateJump(key);
        Swing = ThreadSwing.Create(Jump, key, ButtonState.Press);
        SwingOn = ThreadSwing.Create(Jump, $"{key}On", ButtonState.Hold);
        Zip = ThreadZip.Create(key);
        Evade = Dodges.Create(key, speed: 11f);
        BeginWallRun = WallRuns.CreateStart(key);
        WallJump = WallRuns.CreateJump(key, force: 15f);
        RoofWebJump = ThreadWalls.CreateRoofJump(key);
        WallWebJump = ThreadWalls.CreateWallJump(key);
        Threads = new ThreadMoves(key, reach);
    }

    public JumpSkillModel Jump { get; }

    public WebSwingingSkillModel Swing { get; }

    /// <summary>Takes up swinging again after a landing, a wall or a dodge, as long as the button stays down.</summary>
    public WebSwingingSkillModel SwingOn { get; }

    public WebZipSkillModel Zip { get; }

    public EvadeSkillModel Evade { get; }

    public BeginWallRunningSkillModel BeginWallRun { get; }

    public WallRunningJumpSkillModel WallJump { get; }

    public WallRunningWebJumpSkillModel RoofWebJump { get; }

    public WallRunningSimplyJumpWebSkillModel WallWebJump { get; }

    public ThreadMoves Threads { get; }

    public abstract ComboAttackSkillModel Attack { get; }

    public IEnumerable<ActiveSkillModel> Innate => [Jump, BeginWallRun, WallJump, RoofWebJump, WallWebJump];

    protected IEnumerable<DecodedSkill> BasicSkills =>
    [
        HeroSkills.Decode($"{_key}Attack", Attack),
        HeroSkills.Decode($"{_key}WebSwing", Swing, SwingOn),
        HeroSkills.Decode($"{_key}WebZip", Zip),
        HeroSkills.Decode($"{_key}WallRun"),
        HeroSkills.Decode($"{_key}Evasion", Evade),
    ];

    protected IEnumerable<SkillResource> BasicIcons =>
    [
        new(Attack, SkillIcons.Strike()), new(Swing, SkillIcons.Swing()), new(Zip, SkillIcons.Zip()), new(Evade, SkillIcons.Evasion()),
        .. Threads.Buttons,
    ];

    protected virtual ActiveSkillModel[] GadgetMoves => [Threads.Shot];

    private ActiveSkillModel[] SpecialMoves => [Threads.Specials.Launcher, Threads.Specials.AirStrike];

    protected IEnumerable<SkillUsageSequence> BasicButtons =>
    [
        HeroSkills.Button(SkillFamilies.Attack, Threads.AttacksBefore(Attack)),
        HeroSkills.Button(SkillFamilies.Special, SpecialMoves),
        HeroSkills.Button(SkillFamilies.Gadget, GadgetMoves),
        HeroSkills.Button(SkillFamilies.Ultimate, Threads.Finishers.Selector),
        HeroSkills.Button(SkillFamilies.WebSwing, Swing, SwingOn),
        HeroSkills.Button(SkillFamilies.WebZip, Zip),
        HeroSkills.Button(SkillFamilies.Evade, Evade),
    ];

    protected IEnumerable<SkillSequenceRule> Interruptions =>
    [
        HeroSkills.After(
            Attack, [Evade, Swing, Zip, Threads.Air.Launcher, Threads.Specials.Launcher, .. GadgetMoves, Threads.Finishers.Selector]),
        HeroSkills.After(Swing, [Zip, Evade, Attack, .. SpecialMoves, Threads.Finishers.Selector]),
        HeroSkills.After(SwingOn, [Zip, Evade, Attack, .. SpecialMoves, Threads.Finishers.Selector]),
        .. Threads.Cancellable.Select(move => HeroSkills.After(move, Evade, Threads.Finishers.Selector)),
        .. Threads.Committed.Select(move => HeroSkills.After(move, Threads.Finishers.Selector)),
    ];

    protected ActiveSkillModel[] AfterDodge =>
        [Threads.Air.Launcher, Attack, .. SpecialMoves, .. GadgetMoves, Threads.Finishers.Selector, Swing, Zip];

    protected IEnumerable<SkillSequenceRule> FollowUps =>
    [
        HeroSkills.After(Evade, AfterDodge),
        HeroSkills.After(Zip, Swing),
        .. Threads.Specials.Strikes.Select(strike => HeroSkills.After(strike, Threads.Air.Launcher, Attack)),
        HeroSkills.After(Threads.Specials.Yank, Threads.Air.Launcher, Attack),
        .. Threads.Specials.Throws.Select(move => HeroSkills.After(move, Threads.Air.Launcher, Attack)),
        HeroSkills.After(Threads.Air.SwingKick, Attack, Threads.Shot),
        .. Threads.FollowUps,
    ];

    public ThirdPersonMovementSettings CreateMovement() => new()
    {
        GroundedSettings = MovementTuning.Ground(),
        FreeFallSettings = FallTuning.Create(),
        BeginWallRunSettings = new BeginWallRunningMovementStateSettings { BeginWallRunningSkill = BeginWallRun },
        WallRunningSettings = CreateWallRun(),
        OnPillarSettings = PerchTuning.Create(),
        BeginClimbSettings = ClimbTuning.Begin(),
        ClimbSettings = ClimbTuning.Create(),
    };

    private WallRunningMovementStateSettings CreateWallRun() => new()
    {
        SkillsToResetCooldown = [Zip],
        WallRunSkillExecutor = Swing,
        WebSwingSkill = Swing,
        WebZipSkillExecutor = Zip,
        JumpSkillExecutor = Evade,
        JumpAwaySkill = WallJump,
        JumpAwayWebSkill = RoofWebJump,
        SimplyJumpWebSkill = WallWebJump,
        EnableLongRoofJump = true,
        RoofEdgeDistance = 28f,
        JumpWebDistance = 14f,
        LockDirection = true,
        UnlockDirectionDuration = WallRunTuning.SecondsToUnlock,
        UnlockDirectionPattern = WallRunTuning.Unlocking,
        RunSpeed = 13f,
        MovementAcceleration = 18f,
        MovementFriction = WallRunTuning.Friction,
        StopMovementSpeed = 30f,
        MinimalAngleForBackflip = 25f,
        MinimalJumpOutY = 0.35f,
        MinimalJumpOutNormal = 0.6f,
        MinimalJumpOutOnRoofNormal = 1.3f,
        CameraForwardUpdateSpeed = 5f,
        WallOffset = WallRunTuning.Gap,
    };
}
