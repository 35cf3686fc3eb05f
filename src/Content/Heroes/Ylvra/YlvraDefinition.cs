using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Heroes.Ylvra.Skills;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Movement.Machines;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Presets;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Ylvra;

/// <summary>The stage magician, who swings on silk ribbons and steps through thin air.</summary>
public sealed class YlvraDefinition() : HeroDefinition(new UnitId("Ylvra"))
{
    public YlvraSkills Skills { get; } = new();

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new("ylvra_default", static () => new YlvraDesign()),
    ];

    public override MovementStateMachineFactoryType MovementType => MovementStateMachineFactoryType.Velkar;

    public override MovementStats Speeds { get; } = new()
    {
        EnableWallRunning = true,
        WalkSpeed = 6f,
        RunSpeed = 6.4f,
        RotateAcceleration = 800f,
        MovementSpeedAcceleration = 60f,
        MovementSpeedFading = 34f,
    };

    protected override IEnumerable<ActiveSkillModel> InnateSkills => Skills.Innate;

    public override AnimationSet CreateAnimations(CommonAnimations common)
    {
        var traversal = new TraversalAnimations(common.Clips);
        var set = common.Extend("Ylvra", PersonalityClips.GracefulIdle, PersonalityClips.GracefulWalk);
        return YlvraClips.AddTo(traversal.AddWalls(traversal.AddSwinging(set)).AddThreadMoves(common.Clips), common.Clips);
    }

    public override IEnumerable<SpriteAsset> CreateIcons() => YlvraIcons.Create();

    public override IEnumerable<GameObjectAsset> CreateTemplates() => [YlvraDecoding.CreatePanel()];

    public override IEnumerable<PoolableElementContainer> CreatePools() => [YlvraEffects.CreatePuff()];

    public override void AddComponents(SceneObject avatar) => avatar.Add(new StrandColors(YlvraEffects.Silk));

    public override UnitSkillsDecoder CreateDecoder(UnitPreset unit) => Skills.CreateDecoder(unit);

    public override ThirdPersonMovementSettings CreateMovement() => Skills.CreateMovement();
}
