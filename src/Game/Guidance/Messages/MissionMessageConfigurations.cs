using Skyline.Utilities;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Guidance.Messages;

/// <inheritdoc cref="IMissionMessageConfigurations"/>
public sealed class MissionMessageConfigurations : IMissionMessageConfigurations
{
    public required MessagesCategoryDatabase CategoryDatabase { get; init; }

    public required MessagesDatabase MessagesDatabase { get; init; }

    public float WalkieTalkieShowTime { get; init; } = 8f;

    public float MissionTaskShowTime { get; init; } = 5f;

    public MessageData GetMessage(MessageId? messageId)
    {
        AssertUtils.NotNull(messageId, nameof(messageId));
        var message = MessagesDatabase.FirstOrDefault(message => message.Id == messageId);
        AssertUtils.NotNull(message, $"Mission message with Id:{messageId}");
        return message;
    }

    public MessageData GetRandom(MessageCategoryId categoryId, IRandomService randomService)
    {
        AssertUtils.NotNull(categoryId, nameof(categoryId));
        var category = CategoryDatabase.FirstOrDefault(category => category.CategoryId == categoryId);
        AssertUtils.NotNull(category, $"Category message with Id:{categoryId}");
        return GetMessage(category.Messages.SelectRandom(randomService));
    }
}
