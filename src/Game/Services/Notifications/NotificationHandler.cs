using Skyline.Engine.Scenes;

namespace Skyline.Services.Notifications;

/// <summary>Receives the reminder that the game was started from.</summary>
public sealed class NotificationHandler : Component
{
    public void HandleIntentNotification()
    {
        // Such a start is like any other.
    }
}
