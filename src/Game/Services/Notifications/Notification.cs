namespace Skyline.Services.Notifications;

/// <summary>The condition of a reminder; without one it is never planned.</summary>
public sealed record Notification(Func<bool>? IsNeedEvent)
{
    public bool IsNeedToSchedule => IsNeedEvent?.Invoke() ?? false;
}
