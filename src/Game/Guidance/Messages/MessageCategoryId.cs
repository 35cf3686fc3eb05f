using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Guidance.Messages;

/// <summary>Names a set of interchangeable radio messages.</summary>
public sealed class MessageCategoryId(string? text) : TextId<MessageCategoryId>(text)
{
    public static explicit operator MessageCategoryId(string? text) => new(text);
}
