using Skyline.Utilities.Randomness;

namespace Skyline.Guidance.Messages;

/// <summary>Looks up radio messages and how long they are shown.</summary>
public interface IMissionMessageConfigurations
{
    /// <summary>Seconds that a radio message stays.</summary>
    float WalkieTalkieShowTime { get; }

    /// <summary>Seconds that a mission's name stays.</summary>
    float MissionTaskShowTime { get; }

    MessageData GetMessage(MessageId messageId);

    MessageData GetRandom(MessageCategoryId categoryId, IRandomService randomService);
}
