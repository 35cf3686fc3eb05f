using Skyline.Combat.Equipment;
using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Movement.Machines;
using Skyline.Movement.States;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Presets;

namespace Skyline.Content.Heroes.Velkar;

/// <summary>The courier, who swings and zips through the city on threads.</summary>
public sealed class VelkarDefinition() : HeroDefinition(new UnitId("Velkar"))
{
    public VelkarSkills Skills { get; } = new();

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("velkar_default", static () => new VelkarDesign()),
        .. VelkarSkin.All.Select(static suit => new Appearance(suit.Name, () => new VelkarDesign(suit.Skin))),
    ];

    public override MovementStateMachineFactoryType MovementType => MovementStateMachineFactoryType.Velkar;

    // A hero lands and leaves skills at a full run: the walk speed is the most that may be brought along.
    public override MovementStats Speeds { get; } = new()
    {
        EnableWallRunning = true,
        WalkSpeed = 7.5f,
        RunSpeed = 6f,
        RotateAcceleration = 720f,
        MovementSpeedAcceleration = 60f,
        MovementSpeedFading = 34f,
    };

    protected override IEnumerable<ActiveSkillModel> InnateSkills =>
        [Skills.Jump, Skills.BeginWallRun, Skills.WallJump, Skills.RoofWebJump, Skills.WallWebJump];

    public override AnimationSet CreateAnimations(CommonAnimations common)
    {
        var traversal = new TraversalAnimations(common.Clips);
        return traversal.AddWalls(traversal.AddSwinging(common.Extend("Velkar", PersonalityClips.HeroicIdle))).AddThreadMoves(common.Clips);
    }

    public override IEnumerable<SpriteAsset> CreateIcons() => VelkarIcons.Create();

    public override IEnumerable<GameObjectAsset> CreateTemplates() => VelkarGear.CreateTemplates();

    public override IEnumerable<EquipmentItemConfig> CreateEquipment() => VelkarGear.CreateEquipment(Id);

    public override UnitSkillsDecoder CreateDecoder(UnitPreset unit) => Skills.MakeDecoder(unit);

    public override ThirdPersonMovementSettings CreateMovement() => new()
    {
        GroundedSettings = MovementTuning.Ground(),
        FreeFallSettings = FallTuning.Make(),
        BeginWallRunSettings = new BeginWallRunningMovementStateSettings { BeginWallRunningSkill = Skills.BeginWallRun },
        WallRunningSettings = CreateWallRun(),
        OnPillarSettings = PerchTuning.Make(),
    };

    private WallRunningMovementStateSettings CreateWallRun() => new()
    {
        SkillsToResetCooldown = [Skills.Zip],
        WallRunSkillExecutor = Skills.Swing,
        WebSwingSkill = Skills.Swing,
        WebZipSkillExecutor = Skills.Zip,
        JumpSkillExecutor = Skills.Evade,
        JumpAwaySkill = Skills.WallJump,
        JumpAwayWebSkill = Skills.RoofWebJump,
        SimplyJumpWebSkill = Skills.WallWebJump,
        EnableLongRoofJump = true,
        RoofEdgeDistance = 28f,
        JumpWebDistance = 14f,
        LockDirection = true,
        UnlockDirectionDuration = 0.25f,
        UnlockDirectionPattern = WallRunTuning.Unlocking,
        RunSpeed = 13f,
        MovementAcceleration = 18f,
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
