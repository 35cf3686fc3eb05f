using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>State shared by the senders of one attack.</summary>
public sealed class DamageSenderArguments(DamageObject sentDamage, IReadOnlyList<IUnit>? handlers)
{
    public DamageObject SentDamage { get; } = sentDamage;

    /// <summary>The victims.</summary>
    public IReadOnlyList<IUnit> Handlers { get; } = handlers ?? [];
}
