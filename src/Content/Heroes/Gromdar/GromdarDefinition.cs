using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Gromdar.Clips;
using Skyline.Content.Heroes.Gromdar.Effects;
using Skyline.Content.Heroes.Gromdar.Skills;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Movement.Machines;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Presets;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Gromdar;

/// <summary>The giant docker, who crosses the city in leaps, wades into a fight and gains from being hit.</summary>
public sealed class GromdarDefinition() : HeroDefinition(new UnitId("Gromdar"))
{
    public GromdarSkills Skills { get; } = new();

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("gromdar_default", static () => new GromdarDesign()),
        new("gromdar_football", static () => new GromdarDesign(isInJersey: true)),
    ];

    public override MovementStateMachineFactoryType MovementType => MovementStateMachineFactoryType.Gromdar;

    // The walk speed is the most that the stick can add in a leap.
    public override MovementStats Speeds { get; } = new()
    {
        WalkSpeed = 6.4f,
        RunSpeed = 6.5f,
        RotateAcceleration = 520f,
        MovementSpeedAcceleration = 34f,
        MovementSpeedFading = 28f,
    };

    protected override float ColliderRadius => 0.55f;

    protected override float CameraScale => 1.5f;

    protected override IEnumerable<ActiveSkillModel> InnateSkills => [Skills.Leaps.Hang];

    public override AnimationSet CreateAnimations(CommonAnimations common) => common
        .Extend("Gromdar", PersonalityClips.HeavyIdle, PersonalityClips.HeavyWalk, PersonalityClips.HeavyRun)
        .AddStance(new Stance(
            common.GaitsFrom(GromdarClips.Guard, PersonalityClips.HeavyWalk, PersonalityClips.HeavyRun),
            static a => a.GetInt("IdleStyleId") == CommonAnimations.GuardIdle && !a.GetBool("IsCrouch") && !a.GetBool("Falling")))
        .AddGromdarMoves(common.Clips);

    public override IEnumerable<SpriteAsset> CreateIcons() => GromdarIcons.Create();

    public override IEnumerable<PoolableElementContainer> CreatePools() => [.. GromdarEffects.CreatePools(), Skills.Throws.CreatePool()];

    public override IEnumerable<EffectsDictionaryStorage.EffectContainer> CreateEffects() => GromdarEffects.Create();

    public override void AddComponents(SceneObject avatar)
    {
        GromdarEffects.AddSteam(avatar);
        GromdarEffects.AddLeapCharge(avatar);
    }

    public override UnitSkillsDecoder CreateDecoder(UnitPreset unit) => Skills.CreateDecoder(unit);

    public override ThirdPersonMovementSettings CreateMovement() => new()
    {
        GroundedSettings = MovementTuning.Ground(secondsUntilAcceleration: 1.2f),
        GroundedAccelerationSettings = Skills.Leaps.Run,
        FreeFallSettings = Skills.Leaps.CreateFall(),
    };
}
