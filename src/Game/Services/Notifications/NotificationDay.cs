namespace Skyline.Services.Notifications;

/// <summary>The candidate reminders of a day; day 0 is later today. The first whose condition holds is planned.</summary>
public sealed record NotificationDay(int DayNumber, IReadOnlyList<NotificationContainer> Containers);
