namespace Skyline.Guidance.Conversations;

/// <summary>Tells the conversation screen what to play.</summary>
public interface IConversationProvider
{
    /// <summary>The conversation that was opened last.</summary>
    ConversationId CurrentConversationId { get; }
}
