using Skyline.Combat.Damage;

namespace Skyline.Skills.Combat.Throws;

/// <summary>How a <see cref="PoisonField"/> hurts.</summary>
public sealed record PoisonSettings
{
    /// <summary>Hits a unit as soon as it enters the field.</summary>
    public bool InstantAttackWhenEnter { get; init; }

    /// <summary>Seconds that the field lasts.</summary>
    public float Duration { get; init; } = 2f;

    /// <summary>The number of hits over that time.</summary>
    public int AttacksCount { get; init; } = 4;

    /// <summary>The damage of each hit.</summary>
    public DamageObject Damage { get; init; } = new();
}
