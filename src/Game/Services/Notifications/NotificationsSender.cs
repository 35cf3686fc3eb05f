namespace Skyline.Services.Notifications;

/// <summary>Plans reminders that supply their own time.</summary>
public sealed class NotificationsSender(IReadOnlyList<NotificationWithTime> notifications) : INotificationSender
{
    public void TryRegisterNotifications(INotificationProvider provider)
    {
        if (NotificationManager.Instance is not { AllowSendNotifications: true })
        {
            return;
        }

        foreach (var entry in notifications)
        {
            if (entry is { Notification.IsNeedToSchedule: true, ScheduleTime: { } time } && entry.Pick() is ({ } title, { } message))
            {
                provider.Schedule(time(), message.Value, title.Value, title.FraseKey);
            }
        }
    }
}
