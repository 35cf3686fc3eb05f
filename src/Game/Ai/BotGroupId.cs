using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ai;

/// <summary>Identifies a group of bots within a brain.</summary>
public sealed class BotGroupId(string? text) : TextId<BotGroupId>(text)
{
    public static explicit operator BotGroupId(string? text) => new(text);
}
