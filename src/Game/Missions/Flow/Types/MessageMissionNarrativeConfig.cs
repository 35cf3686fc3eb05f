using Skyline.Guidance.Messages;

namespace Skyline.Missions.Flow.Types;

/// <summary>A radio message, followed by the mission's name.</summary>
public sealed class MessageMissionNarrativeConfig : IMissionNarrativeConfig
{
    /// <summary>The message whose text is the mission's name.</summary>
    public required MessageId MissionNameId { get; init; }

    /// <summary>The opening message comes from a random one of these; if empty, nothing is shown.</summary>
    public IReadOnlyList<MessageCategoryId> MessageCategorySet { get; init; } = [];
}
