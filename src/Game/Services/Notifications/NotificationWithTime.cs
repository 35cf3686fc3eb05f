using Skyline.Storage;

namespace Skyline.Services.Notifications;

/// <summary>A reminder that supplies its own time.</summary>
public sealed class NotificationWithTime : NotificationContainer
{
    public DateAndTime? ScheduleTime { get; init; }
}
