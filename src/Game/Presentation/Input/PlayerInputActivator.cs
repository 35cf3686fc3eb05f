namespace Skyline.Presentation.Input;

/// <inheritdoc cref="IPlayerInputActivator"/>
public sealed class PlayerInputActivator : IPlayerInputActivator
{
    public bool IsActivePlayerInput { get; set; } = true;
}
