using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Weapons;
using Skyline.Localization;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Storage;
using Skyline.Units.Stats;

namespace Skyline.Units.Presets;

/// <summary>What one kind of character is: its name, look, movement, numbers, skills and weapons.</summary>
public sealed class UnitPreset : DBObject
{
    /// <summary>For a hero, the hero's own id.</summary>
    public required UnitId Id { get; init; }

    public LocalizedFrase? LocalizedName { get; init; }

    public LocalizedFrase? LocalizedDescription { get; init; }

    public string DeathSound { get; init; } = "";

    public UnitStandAnimationConfig StandConfig { get; init; } = new();

    public int IdleStyle { get; init; }

    public int IdleSpecial { get; init; }

    public int MoveStyle { get; init; }

    public bool EnableRelaxStyle { get; init; }

    public int IdleRelaxStyle { get; init; }

    public int[] IdleRelaxSpecial { get; init; } = [];

    public int MoveRelaxStyle { get; init; }

    /// <summary>Added to the scale of 1.</summary>
    public Vector3 SkinSize { get; init; }

    /// <inheritdoc cref="SkinSize"/>
    public Vector3 ShadowSize { get; init; }

    /// <summary>0 keeps the template's own.</summary>
    public float ColliderRadius { get; init; }

    /// <summary>How much higher and farther than usual the camera follows this hero.</summary>
    public float CameraScale { get; init; } = 1f;

    public MovementStats Movement { get; init; } = new();

    public UnitStats Stats { get; init; } = new();

    /// <summary>Null for a unit without AI.</summary>
    public EnemyBehaviourConfig? BehaviourConfig { get; init; }

    public SkillsList Skills { get; init; } = new();

    public List<WeaponPreset> Weapons { get; init; } = [];

    public UnitSkillsEnabledStateConfig SkillsEnabledStateConfig { get; init; } = new();

    public required Skin Skin { get; init; }

    /// <summary>For the silhouette on a hero's stand.</summary>
    public float Height { get; init; }

    /// <inheritdoc cref="Height"/>
    public float BottomOffsetY { get; init; }

    /// <inheritdoc cref="Height"/>
    public bool IsInverted { get; init; }

    public string Name => LocalizedName?.Value ?? Skin.Name;

    public string Description => LocalizedDescription?.Value ?? "";

    public UnitAnimationsStyle BattleStyle => new(IdleStyle, IdleSpecial, MoveStyle, UnitAnimationStyleType.Battle);

    public UnitAnimationsStyle RelaxStyle =>
        EnableRelaxStyle ? new(IdleRelaxStyle, IdleRelaxSpecial, MoveRelaxStyle, UnitAnimationStyleType.Relax) : BattleStyle;
}
