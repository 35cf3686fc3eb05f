using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Units.Attributes;

namespace Skyline.Units.Services;

/// <inheritdoc cref="ICombatMessagesReceiver"/>
public sealed class CombatMessagesReceiver(IConfigProviderService configProviderService) : ICombatMessagesReceiver
{
    public event Action<CombatMessageData>? OnMessageReceived;

    public CombatMessagesViewSettings MessagesViewSettings { get; } = configProviderService.Get<CombatMessagesViewSettings>() ?? new();

    public void BuildMessage(IUnit handler, CombatMessageType messageType, int eventValue, IUnit? sender) =>
        PushMessage(new CombatMessageData(handler, new MessageViewCondition(messageType, handler.Team), eventValue, sender));

    public void BuildMessage(IUnit handler, IReadOnlyList<DamageAttribute> damageAttributes, IUnit unit, int eventValue, IUnit? sender) =>
        BuildMessage(handler, MessagesViewSettings.TypesDecoder.GetMessageType(damageAttributes, unit), eventValue, sender);

    public void PushMessage(CombatMessageData message) => OnMessageReceived?.Invoke(message);
}
