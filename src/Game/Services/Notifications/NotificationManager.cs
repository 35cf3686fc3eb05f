using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Localization;
using Skyline.Utilities.Diagnostics;
using Skyline.Utilities.Scenes;
using Skyline.Utilities.StoredValues;

namespace Skyline.Services.Notifications;

/// <summary>Plans reminders for the days after a session, at startup and after every mission.</summary>
public sealed class NotificationManager : Singletone<NotificationManager>
{
    private const int MaxPicks = 6;

    private readonly BoolStorageData _allowSendNotifications = new("AllowSendNotifications", defaultValue: true);
    private string _day1Frase = "";

    /// <summary>Reminders are allowed from hour X up to, but not including, hour Y.</summary>
    public Vector2 AllowTimeSpace { get; init; } = new(10f, 22f);

    /// <summary>Hours from now to a reminder of day 0.</summary>
    public int ZeroDayScheduleHour { get; init; } = 3;

    /// <summary>The hour of day that is used when the current one is not allowed.</summary>
    public int DefaultScheduleHour { get; init; } = 19;

    public INotificationSender? Sender { get; init; }

    public NotificationDatabse? Db { get; init; }

    public INotificationProvider Provider { get; init; } = new PhoneNotificationProvider();

    public bool AllowSendNotifications
    {
        get => _allowSendNotifications.Value;
        set
        {
            _allowSendNotifications.Value = value;
            UpdateAllNotification();
        }
    }

    public static void Restart() => Instance?.UpdateAllNotification();

    public void UpdateAllNotification()
    {
        Provider.CancelAll();
        if (!AllowSendNotifications)
        {
            return;
        }

        Sender?.TryRegisterNotifications(Provider);
        _day1Frase = "";
        foreach (var day in Db?.NotificationDays ?? [])
        {
            if (day.Containers.FirstOrDefault(static container => container.Notification.IsNeedToSchedule) is { } container)
            {
                var (title, message) = PickUnlikeDayOne(container);
                RegitserNotification(day.DayNumber, title, message);
            }
        }

        DevLogs.Log("Dev: NotificationManager => Notification registration complete");
    }

    public void RegitserNotification(int day, LocalizedFrase? tittleFrase, LocalizedFrase? contentFrase)
    {
        if (!AllowSendNotifications || tittleFrase is null || contentFrase is null)
        {
            return;
        }

        if (day == 1)
        {
            _day1Frase = contentFrase.Value;
        }

        if (FindTime(day, Runtime.Clock.LocalNow) is { } time)
        {
            Provider.Schedule(time, contentFrase.Value, tittleFrase.Value, tittleFrase.FraseKey);
        }
    }

    public bool IsAllowableTime(DateTime time) => AllowTimeSpace.X <= time.Hour && time.Hour < AllowTimeSpace.Y;

    protected override void OnCreated() => Provider.Init();

    protected override void OnStarted() => UpdateAllNotification();

    private (LocalizedFrase? Title, LocalizedFrase? Message) PickUnlikeDayOne(NotificationContainer container)
    {
        var picked = container.Pick();
        for (var picks = 1; picks < MaxPicks && picked.Message?.Value == _day1Frase; picks++)
        {
            picked = container.Pick();
        }

        return picked;
    }

    private DateTime? FindTime(int day, DateTime now)
    {
        if (day != 0)
        {
            return IsAllowableTime(now) ? now.AddDays(day) : now.Date.AddDays(day).AddHours(DefaultScheduleHour).AddSeconds(now.Second);
        }

        var later = now.AddHours(ZeroDayScheduleHour);
        return IsAllowableTime(now) && IsAllowableTime(later) ? later : null;
    }
}
