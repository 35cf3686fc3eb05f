namespace Skyline.Ai.Groups;

/// <inheritdoc cref="IBotGroupConfig"/>
public sealed class BotGroupConfig : IBotGroupConfig
{
    public required BotGroupId GroupId { get; init; }

    public int MaxAttackers { get; init; }

    public float TokenCooldown { get; init; }

    public float TakeBackTokenCooldown { get; init; }
}
