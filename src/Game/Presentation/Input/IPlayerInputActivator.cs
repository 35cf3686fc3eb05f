namespace Skyline.Presentation.Input;

/// <summary>Master switch for all player input.</summary>
public interface IPlayerInputActivator
{
    /// <summary>Raised when input is switched off.</summary>
    event Action? Deactivated;

    bool IsActivePlayerInput { get; set; }
}
