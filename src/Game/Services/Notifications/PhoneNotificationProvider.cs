using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Notifications;

/// <summary>Counts and logs reminders; nothing reaches the operating system.</summary>
public sealed class PhoneNotificationProvider : INotificationProvider
{
    /// <summary>The id of the next reminder.</summary>
    public int NotificationId { get; private set; } = 1;

    public void Init() => DevLogs.Log("Dev: NotificationManager => init");

    public void CancelAll()
    {
        NotificationId = 1;
        DevLogs.Log("Dev: NotificationManager => cancel all");
    }

    public void Schedule(DateTime date, string content, string tittle, string key)
    {
        DevLogs.Log("Dev: NotificationManager => Schedule");
        NotificationId++;
    }
}
