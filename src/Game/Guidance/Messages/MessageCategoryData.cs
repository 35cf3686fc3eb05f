namespace Skyline.Guidance.Messages;

/// <summary>Interchangeable messages, of which a random one is played.</summary>
public sealed record MessageCategoryData(MessageCategoryId CategoryId, IReadOnlyList<MessageId> Messages);
