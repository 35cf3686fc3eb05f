namespace Skyline.Services.Notifications;

/// <summary>The reminders for the days after a session.</summary>
public sealed record NotificationDatabse(IReadOnlyList<NotificationDay> NotificationDays);
