using Skyline.Combat.Damage;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Effects;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Summons;

/// <summary>Settings of a <see cref="StunTurret"/>.</summary>
public sealed record StunTurretModel : SummonModel<StunTurretModel>
{
    /// <summary>Seconds.</summary>
    public float Lifetime { get; init; } = 10f;

    /// <summary>Of the head, in degrees per second.</summary>
    public float RotationSpeed { get; init; } = 100f;

    /// <summary>The radius of targeting, of the range sphere and of the detonation.</summary>
    public float ShotRange { get; init; } = 10f;

    /// <summary>Seconds between shots.</summary>
    public float ShotDelay { get; init; } = 1.2f;

    /// <summary>The head fires only when it points at the target within so many degrees.</summary>
    public float MaxShotAngleError { get; init; } = 10f;

    /// <summary>The interrupt priority of all its damage.</summary>
    public int BreakPriority { get; init; }

    /// <summary>Whether it explodes when it is destroyed.</summary>
    public bool IsDetonationEnabled { get; init; }

    /// <summary>Tried in order: the target is the closest enemy with none of a set's attributes.</summary>
    public IReadOnlyList<UnitAttribute[]> NonShootableAttributesSet { get; init; } = [];

    /// <summary>The template that shows the range, one metre across.</summary>
    public required GameObjectAssetId RangeSphereId { get; init; }

    /// <summary>Seconds before it starts shooting.</summary>
    public float SphereAppearanceTime { get; init; } = 0.5f;

    /// <summary>Seconds before its end at which it stops shooting.</summary>
    public float SphereDisappearanceTime { get; init; } = 0.5f;

    /// <summary>The effect played where it is placed.</summary>
    public string SpawnEffect { get; init; } = "";

    public EffectPreset? DetonationEffect { get; init; }

    /// <summary>The shot while webs are visible.</summary>
    public StunTurretShotData ShotWeb { get; init; } = new();

    /// <summary>The shot while they are not.</summary>
    public StunTurretShotData ShotStun { get; init; } = new();

    public DamageObject DetonationDamage { get; init; } = new();
}
