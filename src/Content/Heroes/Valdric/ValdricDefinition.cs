using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Content.Heroes.Valdric.Skills;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Movement.Machines;
using Skyline.Movement.States;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Presets;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Valdric;

/// <summary>The mountain rescuer, who glides in on sailcloth wings and holds the middle distance.</summary>
public sealed class ValdricDefinition() : HeroDefinition(new UnitId("Valdric"))
{
    public ValdricSkills Skills { get; } = new();

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("valdric_default", static () => new ValdricDesign()),
    ];

    public override MovementStateMachineFactoryType MovementType => MovementStateMachineFactoryType.Valdric;

    public override MovementStats Speeds { get; } = new()
    {
        EnableWallRunning = true,
        WalkSpeed = 5.6f,
        RunSpeed = 6f,
        RotateAcceleration = 640f,
        MovementSpeedAcceleration = 50f,
        MovementSpeedFading = 34f,
    };

    protected override IEnumerable<ActiveSkillModel> InnateSkills => [Skills.BeginWallRun, Skills.WallJump];

    public override AnimationSet CreateAnimations(CommonAnimations common) => ValdricClips.AddTo(
        new TraversalAnimations(common.Clips).AddWalls(common.Extend("Valdric", PersonalityClips.ProudIdle)), common.Clips);

    public override IEnumerable<SpriteAsset> CreateIcons() => ValdricIcons.Create();

    public override IEnumerable<PoolableElementContainer> CreatePools() => ValdricEffects.CreatePools();

    public override IEnumerable<EffectsDictionaryStorage.EffectContainer> CreateEffects() => ValdricEffects.CreateEffects();

    public override void AddComponents(SceneObject avatar) => ValdricGear.AddTo(avatar);

    public override UnitSkillsDecoder CreateDecoder(UnitPreset unit) => Skills.CreateDecoder(unit);

    public override ThirdPersonMovementSettings CreateMovement() => new()
    {
        GroundedSettings = MovementTuning.Ground(),
        FreeFallSettings = FallTuning.Create(),
        BeginWallRunSettings = new BeginWallRunningMovementStateSettings { BeginWallRunningSkill = Skills.BeginWallRun },

        // His wings carry him wherever he faces: off a wall, he has to turn round.
        WallRunningSettings = WallRuns.CreateRun(Skills.Flight.TakeOff, Skills.Evade, Skills.WallJump, speed: 13f, steepestTurn: -1f),
        ValdricFlightSettings = ValdricFlight.CreateHandling(),
        ValdricFlightLandingSettings = Skills.Flight.CreateLanding(),
    };
}
