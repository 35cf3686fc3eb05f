namespace Skyline.Presentation.Input;

/// <summary>Master switch for all player input.</summary>
public interface IPlayerInputActivator
{
    bool IsActivePlayerInput { get; set; }
}
