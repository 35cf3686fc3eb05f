using Skyline.Localization;
using Skyline.Utilities.Randomness;

namespace Skyline.Services.Notifications;

/// <summary>A reminder: its condition and its candidate messages.</summary>
public class NotificationContainer
{
    public required Notification Notification { get; init; }

    /// <summary>The title of each message, at the same index.</summary>
    public required IReadOnlyList<LocalizedFrase> Titles { get; init; }

    /// <summary>The messages, of which a random one is sent.</summary>
    public required IReadOnlyList<LocalizedFrase> Frases { get; init; }

    /// <summary>A random message with its title; either is null where the lists have none.</summary>
    public (LocalizedFrase? Title, LocalizedFrase? Message) Pick()
    {
        var index = RandomServiceProvider.GetDefault().Range(0, Frases.Count);
        return (Titles.ElementAtOrDefault(index), Frases.ElementAtOrDefault(index));
    }
}
