using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ai;

/// <summary>Names the brain that shares out attacks among enemies.</summary>
public sealed class BotsBrainId(string? text) : TextId<BotsBrainId>(text)
{
    public static explicit operator BotsBrainId(string? text) => new(text);
}
