using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Services.Notifications;
using Skyline.TestSupport;

namespace Skyline.Tests.Services;

public sealed class NotificationManagerTests : GameTest, INotificationProvider
{
    private static readonly LocalizedFrase Text = new() { DefaultStr = "Come back" };

    private readonly List<DateTime> _planned = [];

    [Theory]
    [InlineData(14, 1, 24 + 14)]
    [InlineData(23, 1, 24 + 19)]
    [InlineData(3, 2, 48 + 19)]
    [InlineData(12, 0, 15)]
    [InlineData(20, 0, null)]
    [InlineData(8, 0, null)]
    public void Reminders_are_planned_within_the_allowed_hours(int hour, int day, int? hoursAfterMidnight)
    {
        var midnight = Game.Clock.LocalNow.Date.AddDays(1);
        Game.Frame((float)(midnight.AddHours(hour).AddMinutes(1) - Game.Clock.LocalNow).TotalSeconds);

        Create(day).UpdateAllNotification();

        Assert.Equal(hoursAfterMidnight, _planned.Select(time => (int?)(time - midnight).TotalHours).SingleOrDefault());
    }

    [Fact]
    public void Switching_them_off_cancels_all_and_is_remembered()
    {
        var manager = Create(day: 1);
        Frames(1);
        Assert.Single(_planned);

        manager.AllowSendNotifications = false;
        NotificationManager.Restart();

        Assert.Empty(_planned);
        Assert.False(Game.Preferences.GetBool("AllowSendNotifications", fallback: true));
    }

    public void Init()
    {
    }

    public void CancelAll() => _planned.Clear();

    public void Schedule(DateTime date, string content, string tittle, string key) => _planned.Add(date);

    private NotificationManager Create(int day) => Game.Scenes.Add(new SceneObject("Reminders")).Add(new NotificationManager
    {
        Provider = this,
        Db = new([new(day, [Reminder(isNeeded: false), Reminder(isNeeded: true), Reminder(isNeeded: true)])]),
    });

    private static NotificationContainer Reminder(bool isNeeded) =>
        new() { Notification = new(() => isNeeded), Titles = [Text], Frases = [Text] };
}
