namespace Skyline.Guidance.Conversations;

/// <summary>Opens conversations.</summary>
public interface IConversationService
{
    /// <summary>Completes when the conversation screen has been hidden.</summary>
    Task ShowConversation(ConversationId conversationId);
}
