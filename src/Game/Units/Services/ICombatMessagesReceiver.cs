using Skyline.Units.Attributes;

namespace Skyline.Units.Services;

/// <summary>Takes what happens in fights and passes it on as messages.</summary>
public interface ICombatMessagesReceiver
{
    event Action<CombatMessageData>? OnMessageReceived;

    void BuildMessage(IUnit handler, CombatMessageType messageType, int eventValue, IUnit? sender);

    /// <summary>The kind follows from the damage.</summary>
    void BuildMessage(IUnit handler, IReadOnlyList<DamageAttribute> damageAttributes, IUnit unit, int eventValue, IUnit? sender);
}
