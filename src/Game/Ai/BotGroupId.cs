using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ai;

/// <summary>Names a part of a brain's enemies.</summary>
public sealed class BotGroupId(string? text) : TextId<BotGroupId>(text)
{
    public static explicit operator BotGroupId(string? text) => new(text);
}
