using Skyline.App.Configuration;
using Skyline.App.Settings;
using Skyline.Units.Attributes;

namespace Skyline.Units.Services;

/// <inheritdoc cref="ICombatMessagesReceiver"/>
public sealed class CombatMessagesReceiver(IConfigProviderService configProviderService) : ICombatMessagesReceiver
{
    private readonly CombatMessageTypeDecoder _typesDecoder =
        configProviderService.Get<CombatMessagesViewSettings>()?.TypesDecoder ?? new CombatMessageTypeDecoder();

    public event Action<CombatMessageData>? OnMessageReceived;

    public void BuildMessage(IUnit handler, CombatMessageType messageType, int eventValue, IUnit? sender) =>
        PushMessage(new CombatMessageData(handler, new MessageViewCondition(messageType, handler.Team), eventValue, sender));

    public void BuildMessage(IUnit handler, IReadOnlyList<DamageAttribute> damageAttributes, IUnit unit, int eventValue, IUnit? sender) =>
        BuildMessage(handler, _typesDecoder.GetMessageType(damageAttributes, unit), eventValue, sender);

    public void PushMessage(CombatMessageData message) => OnMessageReceived?.Invoke(message);
}
