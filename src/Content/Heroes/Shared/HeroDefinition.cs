using System.Numerics;
using Skyline.Combat.Equipment;
using Skyline.Configuration.Assets;
using Skyline.Content.Audio;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Characters.Units;
using Skyline.Localization;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Movement.Machines;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Content.Heroes.Shared;

/// <summary>
/// A playable hero. Its numbers lie beside it in config.json, its texts in phrases.json, and its appearances are its skins.
/// </summary>
public abstract class HeroDefinition(UnitId id) : CharacterDefinition
{
    private const float TallestOnStand = 2.2f;

    public UnitId Id { get; } = id;

    public sealed override ModelDetail Detail => ModelDetail.Hero;

    public abstract MovementStateMachineFactoryType MovementType { get; }

    /// <summary>Speeds and turn rate on the ground.</summary>
    public abstract MovementStats Speeds { get; }

    /// <inheritdoc cref="UnitPreset.ColliderRadius"/>
    protected virtual float ColliderRadius => 0f;

    /// <inheritdoc cref="UnitPreset.CameraScale"/>
    protected virtual float CameraScale => 1f;

    /// <summary>Skills that movement states and other skills start, and that nobody has to own.</summary>
    protected virtual IEnumerable<ActiveSkillModel> InnateSkills => [];

    public abstract ThirdPersonMovementSettings CreateMovement();

    /// <summary>Which owned skill gives which move, and on which button.</summary>
    public abstract UnitSkillsDecoder CreateDecoder(UnitPreset unit);

    public virtual UnitPreset CreateUnit(Avatar avatar, LocalizedFrasesDatabase phrases) => new()
    {
        SecretUniqueKey = Id.ToString(),
        Id = Id,
        LocalizedName = phrases.GetFrase($"hero.{Id}.name")
            ?? throw new InvalidOperationException($"The phrase hero.{Id}.name is missing."),
        LocalizedDescription = phrases.GetFrase($"hero.{Id}.description"),
        Skin = new Skin(avatar.Name, avatar.Template),
        Height = MathF.Min(avatar.Model.Skeleton.Proportions.Height, TallestOnStand),
        StandConfig = new() { StandScale = new Vector3(MathF.Min(1f, TallestOnStand / avatar.Model.Skeleton.Proportions.Height)) },
        DeathSound = Sounds.HeroDown,
        IdleStyle = CommonAnimations.GuardIdle,
        EnableRelaxStyle = true,
        IdleRelaxSpecial = [2, 3, 4],
        Movement = Speeds,
        ColliderRadius = ColliderRadius,
        CameraScale = CameraScale,
        Stats = new UnitStats { StaticStats = BodyStats.Knockback(forward: 4f, up: 7f) },
        Skills = new SkillsList { ActiveSkills = [.. InnateSkills.Select(static skill => new ActiveSkillContainer(skill))] },
    };

    /// <summary>The objects that its gadgets put into the world or into its hands.</summary>
    public virtual IEnumerable<GameObjectAsset> CreateTemplates() => [];

    public virtual IEnumerable<EquipmentItemConfig> CreateEquipment() => [];
}
