namespace Skyline.Metagame.Features.Districts;

/// <summary>Tells the player of the experience that districts gained, at a moment that suits.</summary>
public interface IProgressionExperienceNotificationService
{
    void ShowNotifications();
}
