namespace Skyline.Guidance.Conversations;

/// <summary>The pace of the conversation screen.</summary>
public interface IConversationTypingConfiguration
{
    /// <summary>Seconds between two letters.</summary>
    float TypingDelay { get; }

    /// <summary>Seconds that a finished line stays.</summary>
    float WaitingTime { get; }
}

/// <inheritdoc cref="IConversationTypingConfiguration"/>
public sealed record ConversationTypingConfig(float TypingDelay, float WaitingTime) : IConversationTypingConfiguration;
