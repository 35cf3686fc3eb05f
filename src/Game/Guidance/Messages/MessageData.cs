using Skyline.Localization;
using Skyline.Services.Audio;

namespace Skyline.Guidance.Messages;

/// <summary>One radio message: who says what, and the sound that announces it.</summary>
public sealed class MessageData(MessageId id, LocalizedFrase? author, LocalizedFrase message, SoundKey? audioMessage = null)
{
    public MessageId Id { get; } = id;

    public LocalizedFrase? Author { get; } = author;

    public LocalizedFrase Message { get; } = message;

    public string? AudioKey => audioMessage?.Key;
}
