using Skyline.Engine.Animation;
using Skyline.Ui.Hud.Messages;
using Skyline.Units.Services;

namespace Skyline.Configuration.Settings;

/// <summary>Which combat messages are shown, how they look, and which type a damage has.</summary>
public sealed class CombatMessagesViewSettings
{
    /// <summary>Where on a unit a label starts.</summary>
    public HumanBone SpawnLabelOnUnitBone { get; init; } = HumanBone.Chest;

    public CombatMessageType AvailableTypes { get; init; }

    public CombatMessageTypeDecoder TypesDecoder { get; init; } = new();

    /// <summary>The style of an available message that no entry of the map matches.</summary>
    public MessageViewSettings? DefaultView { get; init; }

    /// <summary>The first entry whose key covers a message gives its style.</summary>
    public OrderedDictionary<MessageViewCondition, MessageViewSettings> ViewSettingsMap { get; init; } = [];

    /// <summary>Null for a message that is not shown.</summary>
    public MessageViewSettings? GetViewSettings(MessageViewCondition condition) =>
        IsMessageTypeAllowed(condition.CombatMessageType) ? FindSettings(condition) ?? DefaultView : null;

    public MessageViewSettings? FindSettings(MessageViewCondition condition)
    {
        foreach (var (key, settings) in ViewSettingsMap)
        {
            if (key.Covers(condition))
            {
                return settings;
            }
        }

        return null;
    }

    public bool IsMessageTypeAllowed(CombatMessageType type) => AvailableTypes.HasFlag(type);
}
