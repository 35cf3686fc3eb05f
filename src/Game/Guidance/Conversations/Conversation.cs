namespace Skyline.Guidance.Conversations;

/// <summary>All lines of a conversation, and the ids of those that open it.</summary>
public sealed record Conversation(
    ConversationId ConversationId, IReadOnlyList<UnitResponse> AllUnitResponses, IReadOnlyList<string> StartResponses)
{
    /// <summary>In the conversation's own order, not in that of the ids.</summary>
    public IReadOnlyList<UnitResponse> GetUnitResponses(IReadOnlyList<string> ids) =>
        [.. AllUnitResponses.Where(response => ids.Contains(response.Id))];
}
