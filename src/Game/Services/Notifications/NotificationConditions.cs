using Skyline.Engine.Core;

namespace Skyline.Services.Notifications;

/// <summary>Conditions for authored reminders. The shipped reminders use none.</summary>
public sealed class NotificationConditions
{
    public bool AlwaysTrue() => true;

    /// <summary>Missions never wait for a timer, so there is nothing to remind of.</summary>
    public bool MissionsEnabled() => false;

    public DateTime MissionsAvailableTime() => Runtime.Current.Clock.LocalNow;
}
