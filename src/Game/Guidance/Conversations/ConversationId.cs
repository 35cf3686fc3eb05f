/*
 * Wraps a text as a separate id type, which a string becomes only by constructor or explicit cast.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Guidance.Conversations;

/// <summary>Names a conversation.</summary>
public sealed class ConversationId(string? text) : TextId<ConversationId>(text)
{
    public static explicit operator ConversationId(string? text) => new(text);
}
