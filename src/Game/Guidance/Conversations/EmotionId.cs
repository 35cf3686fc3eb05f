using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Guidance.Conversations;

/// <summary>Names the expression of a speaker's portrait.</summary>
public sealed class EmotionId(string? text) : TextId<EmotionId>(text)
{
    public static explicit operator EmotionId(string? text) => new(text);
}
