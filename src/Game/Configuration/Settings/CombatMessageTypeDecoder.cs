using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Services;

namespace Skyline.Configuration.Settings;

/// <summary>Picks the message type for a damage amount: the first matching rule wins.</summary>
public sealed class CombatMessageTypeDecoder
{
    public List<CombatMessageTypeCondition> Decoders { get; init; } = [];

    public CombatMessageType GetMessageType(IReadOnlyList<DamageAttribute> damageAttributes, IUnit unit) =>
        Decoders.Find(decoder => decoder.Condition.CanRun(unit, damageAttributes))?.MessageType ?? CombatMessageType.Damage;
}
