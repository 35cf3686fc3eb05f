namespace Skyline.Services.Notifications;

/// <summary>An additional source of reminders.</summary>
public interface INotificationSender
{
    void TryRegisterNotifications(INotificationProvider provider);
}
