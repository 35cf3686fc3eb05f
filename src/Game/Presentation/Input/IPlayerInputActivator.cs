namespace Skyline.Presentation.Input;

/// <summary>The one switch for everything the player does.</summary>
public interface IPlayerInputActivator
{
    bool IsActivePlayerInput { get; set; }
}
