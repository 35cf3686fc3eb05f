namespace Skyline.Ai.Groups;

/// <summary>How many bots of a group may attack one target, and how often.</summary>
public interface IBotGroupConfig
{
    BotGroupId GroupId { get; }

    /// <summary>Tokens that the group may hold at once.</summary>
    int MaxAttackers { get; }

    /// <summary>Seconds until a used token is available again.</summary>
    float TokenCooldown { get; }

    /// <summary>Seconds until an interrupted token is available again.</summary>
    float TakeBackTokenCooldown { get; }
}
