using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Quillon.Skills;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Movement.Machines;
using Skyline.Movement.States;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;
using Skyline.Utilities.Pools;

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

    // The walk speed is the most that a landing keeps: a sprint goes on a fifth of a second later.
    public override MovementStats Speeds { get; } = new()
    {
        EnableWallRunning = true,
        WalkSpeed = 7.8f,
        RunSpeed = 8f,
        RotateAcceleration = 640f,
        MovementSpeedAcceleration = 60f,
        MovementSpeedFading = 30f,
    };

    protected override IEnumerable<ActiveSkillModel> InnateSkills =>
        [Skills.BeginWallRun, Skills.WallJump, Skills.Hurdle];

    public override AnimationSet CreateAnimations(CommonAnimations common)
    {
        var traversal = new TraversalAnimations(common.Clips);

        // A burst lasts as long as the first clip.
        var sprint = Motion.Gaits(
            common.Clips[LocomotionClips.Sprint], common.Clips[LocomotionClips.Run], common.Clips[PersonalityClips.SpringyIdle]);
        return QuillonClips.AddTo(traversal.AddWalls(common.Extend("Quillon", PersonalityClips.SpringyIdle)), common.Clips)
            .On(Triggers.Dash, new AnimatorAction(sprint) { While = IsSprinting });
    }

    public override IEnumerable<SpriteAsset> CreateIcons() => QuillonIcons.Create();

    public override IEnumerable<PoolableElementContainer> CreatePools() => QuillonEffects.CreatePools();

    public override IEnumerable<EffectsDictionaryStorage.EffectContainer> CreateEffects() => QuillonEffects.CreateEffects();

    public override void AddComponents(SceneObject avatar) => QuillonEffects.AddSprintWake(avatar);

    public override UnitSkillsDecoder CreateDecoder(UnitPreset unit) => Skills.CreateDecoder(unit);

    public override ThirdPersonMovementSettings CreateMovement() => new()
    {
        GroundedSettings = MovementTuning.Ground(),
        FreeFallSettings = FallTuning.Create(),
        BeginWallRunSettings = new BeginWallRunningMovementStateSettings { BeginWallRunningSkill = Skills.BeginWallRun },
        WallRunningSettings = WallRuns.CreateRun(Skills.Leap, Skills.Evade, Skills.WallJump, speed: 17f),
    };

    private static bool IsSprinting(Animator runner) =>
        runner.Object.GetInParents<IUnit>() is { } unit && UnitUtils.HasAttribute(unit, UnitAttributesUtility.BlockRunAnimation);
}
