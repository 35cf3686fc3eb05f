using Skyline.Combat.Equipment;
using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Content.Missions.Stunts;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Movement.Machines;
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

    // The walk speed is the most that a landing keeps: near the run, it costs no time.
    public override MovementStats Speeds { get; } = new()
    {
        EnableWallRunning = true,
        WalkSpeed = 5.6f,
        RunSpeed = 6f,
        RotateAcceleration = 720f,
        MovementSpeedAcceleration = 60f,
        MovementSpeedFading = 34f,
    };

    protected override IEnumerable<ActiveSkillModel> InnateSkills => Skills.Innate;

    public override AnimationSet CreateAnimations(CommonAnimations common)
    {
        var traversal = new TraversalAnimations(common.Clips);
        return traversal.AddWalls(traversal.AddSwinging(common.Extend("Velkar", PersonalityClips.HeroicIdle)))
            .AddThreadMoves(common.Clips)
            .AddSwingStunts(common.Clips);
    }

    public override IEnumerable<SpriteAsset> CreateIcons() => VelkarIcons.Create();

    public override IEnumerable<GameObjectAsset> CreateTemplates() => VelkarGear.CreateTemplates();

    public override IEnumerable<EquipmentItemConfig> CreateEquipment() => VelkarGear.CreateEquipment(Id);

    public override UnitSkillsDecoder CreateDecoder(UnitPreset unit) => Skills.CreateDecoder(unit);

    public override ThirdPersonMovementSettings CreateMovement() => Skills.CreateMovement();
}
