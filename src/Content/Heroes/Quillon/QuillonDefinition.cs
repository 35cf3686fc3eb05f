using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Quillon.Skills;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Movement.Machines;
using Skyline.Movement.States;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Presets;

namespace Skyline.Content.Heroes.Quillon;

/// <summary>The runner: faster on foot than anybody, up walls and off roofs.</summary>
public sealed class QuillonDefinition() : HeroDefinition(new UnitId("Quillon"))
{
    public QuillonSkills Skills { get; } = new();

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("quillon_default", static () => new QuillonDesign()),
        new("quillon_kelvo", static () => new QuillonDesign(Color.Hex(0x38D8FF), Color.Hex(0xE8E6EE))),
    ];

    public override MovementStateMachineFactoryType MovementType => MovementStateMachineFactoryType.Quillon;

    // A hero lands and leaves skills at a full run: the walk speed is the most that may be brought along.
    public override MovementStats Speeds { get; } = new()
    {
        EnableWallRunning = true,
        WalkSpeed = 17.5f,
        RunSpeed = 8f,
        RotateAcceleration = 640f,
        MovementSpeedAcceleration = 60f,
        MovementSpeedFading = 30f,
    };

    protected override IEnumerable<ActiveSkillModel> InnateSkills =>
        [Skills.BeginWallRun, Skills.WallJump];

    public override AnimationSet CreateAnimations(CommonAnimations common)
    {
        var traversal = new TraversalAnimations(common.Clips);
        return traversal.AddWalls(common.Extend("Quillon", PersonalityClips.SpringyIdle))
            .On(Triggers.Dash, common.Clips[LocomotionClips.Sprint]);
    }

    public override IEnumerable<SpriteAsset> CreateIcons() => QuillonIcons.Create();

    public override UnitSkillsDecoder CreateDecoder(UnitPreset unit) => Skills.MakeDecoder(unit);

    public override ThirdPersonMovementSettings CreateMovement() => new()
    {
        GroundedSettings = MovementTuning.Ground(),
        FreeFallSettings = FallTuning.Make(),
        BeginWallRunSettings = new BeginWallRunningMovementStateSettings { BeginWallRunningSkill = Skills.BeginWallRun },
        WallRunningSettings = CreateWallRun(),
    };

    private WallRunningMovementStateSettings CreateWallRun() => new()
    {
        WallRunSkillExecutor = Skills.Leap,
        WebSwingSkill = Skills.Leap,
        JumpSkillExecutor = Skills.Evade,
        JumpAwaySkill = Skills.WallJump,
        DisableWebSkills = true,
        LockDirection = true,
        UnlockDirectionDuration = 0.25f,
        UnlockDirectionPattern = WallRunTuning.Unlocking,
        RunSpeed = 17f,
        MovementAcceleration = 24f,
        MovementFriction = 45f,
        StopMovementSpeed = 30f,
        MinimalAngleForBackflip = 25f,
        MinimalJumpOutY = 0.35f,
        MinimalJumpOutNormal = 0.6f,
        MinimalJumpOutOnRoofNormal = 1.3f,
        CameraForwardUpdateSpeed = 5f,
        WallOffset = WallRunTuning.Gap,
    };
}
