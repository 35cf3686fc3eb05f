namespace Skyline.Configuration.Settings;

/// <summary>How messages over fights look and which kind a damage is.</summary>
public sealed class CombatMessagesViewSettings
{
    public CombatMessageTypeDecoder TypesDecoder { get; init; } = new();
}
