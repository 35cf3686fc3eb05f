using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Content.Heroes.Tolvark.Clips;
using Skyline.Content.Heroes.Tolvark.Effects;
using Skyline.Content.Heroes.Tolvark.Skills;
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

namespace Skyline.Content.Heroes.Tolvark;

/// <summary>The armoured diver: slow artillery that hovers on jets.</summary>
public sealed class TolvarkDefinition() : HeroDefinition(new UnitId("Tolvark"))
{
    public TolvarkSkills Skills { get; } = new();

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("tolvark_default", static () => new TolvarkDesign()),
        new("tolvark_gold", static () => new TolvarkDivingSuitDesign()),
    ];

    public override MovementStateMachineFactoryType MovementType => MovementStateMachineFactoryType.Tolvark;

    public override MovementStats Speeds { get; } = new()
    {
        WalkSpeed = 5.2f,
        RunSpeed = 5.6f,
        RotateAcceleration = 600f,
        MovementSpeedAcceleration = 40f,
        MovementSpeedFading = 30f,
    };

    // His shoulders would hide what he shoots at.
    protected override float CameraScale => 1.2f;

    protected override IEnumerable<ActiveSkillModel> InnateSkills => [Skills.Jets.Sink];

    public override AnimationSet CreateAnimations(CommonAnimations common) => new TraversalAnimations(common.Clips)
        .AddJets(common.Extend("Tolvark", PersonalityClips.ArmouredIdle, PersonalityClips.HeavyWalk))
        .AddTolvarkMoves(common.Clips);

    public override IEnumerable<SpriteAsset> CreateIcons() => TolvarkIcons.Create();

    public override IEnumerable<PoolableElementContainer> CreatePools() => [.. TolvarkGear.CreatePools(), .. TolvarkEffects.CreatePools()];

    public override IEnumerable<EffectsDictionaryStorage.EffectContainer> CreateEffects() => TolvarkEffects.Create();

    public override IEnumerable<GameObjectAsset> CreateTemplates() => [TolvarkGear.CreateDrone()];

    public override void AddComponents(SceneObject avatar)
    {
        avatar.Add(TolvarkEffects.CreateThrusters());
        avatar.Add<JetSound>();
    }

    public override UnitSkillsDecoder CreateDecoder(UnitPreset unit) => Skills.CreateDecoder(unit);

    public override ThirdPersonMovementSettings CreateMovement() => new()
    {
        GroundedSettings = MovementTuning.Ground(),
        FreeFallSettings = FallTuning.Create(),
        FloatInAirSettings = Skills.Jets.CreateHover(),
    };
}
