namespace Skyline.Guidance.Conversations;

/// <summary>All lines of a conversation, and the ids of those that open it.</summary>
public sealed record Conversation(
    ConversationId ConversationId, IReadOnlyList<UnitResponse> AllUnitResponses, IReadOnlyList<string> StartResponses)
{
    /// <summary>The lines come in the conversation's order, whatever the order of the ids.</summary>
    public IReadOnlyList<UnitResponse> GetUnitResponses(IReadOnlyList<string> ids) =>
        [.. AllUnitResponses.Where(response => ids.Contains(response.Id))];
}
