using Skyline.Localization;
using Skyline.Services.Notifications;

namespace Skyline.Content.Missions.Shared;

/// <summary>The dispatcher's reminders for players who stay away.</summary>
internal static class Reminders
{
    public static NotificationDatabse Create(LocalizedFrasesDatabase phrases)
    {
        var title = phrases.GetFrase(Speakers.Dispatcher)!;
        var reminder = new NotificationContainer
        {
            Notification = new Notification(static () => true),
            Titles = [title, title],
            Frases = [phrases.GetFrase("reminder.parcel")!, phrases.GetFrase("reminder.bridges")!],
        };
        return new NotificationDatabse([new NotificationDay(1, [reminder]), new NotificationDay(3, [reminder])]);
    }
}
