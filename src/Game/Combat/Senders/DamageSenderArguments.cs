using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>What the steps of an attack hand on.</summary>
public sealed class DamageSenderArguments(DamageObject sentDamage, IReadOnlyList<IUnit>? handlers)
{
    public DamageObject SentDamage { get; } = sentDamage;

    /// <summary>The victims.</summary>
    public IReadOnlyList<IUnit> Handlers { get; } = handlers ?? [];
}
