/*
 * Looks conversations up by a linear search, so the first of two entries with the same id wins. An
 * unknown id throws a ConfigurationException, and callers need no check for null.
 */
using Skyline.Metagame.Core.Configuration;

namespace Skyline.Guidance.Conversations;

/// <summary>Finds conversations.</summary>
public interface IConversationDatabaseConfiguration
{
    Conversation GetConversation(ConversationId conversationId);
}

/// <summary>All conversations of the game.</summary>
public sealed record ConversationDatabaseConfig(List<Conversation> Conversations) : IConversationDatabaseConfiguration
{
    public Conversation GetConversation(ConversationId conversationId) =>
        Conversations.Find(conversation => conversation.ConversationId == conversationId)
        ?? throw new ConfigurationException($"Can't find {nameof(Conversation)} with id {conversationId}");
}
