using Skyline.Ai.Tokens;

namespace Skyline.Ai.Groups;

/// <summary>The standard bot groups.</summary>
public static class BotGroupUtility
{
    public static readonly BotGroupId Range = new("Range");
    public static readonly BotGroupId Melee = new(Bot.MeleeGroupId);
    public static readonly BotGroupId Boss = new("Boss");
}
