using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Guidance.Messages;

/// <summary>Names a radio message.</summary>
public sealed class MessageId(string? text) : TextId<MessageId>(text)
{
    public static explicit operator MessageId(string? text) => new(text);
}
