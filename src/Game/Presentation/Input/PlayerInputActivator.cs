/*
 * Holds the switch, on from the start, and tells listeners when it goes off.
 */
namespace Skyline.Presentation.Input;

/// <inheritdoc cref="IPlayerInputActivator"/>
public sealed class PlayerInputActivator : IPlayerInputActivator
{
    private bool _isActive = true;

    public event Action? Deactivated;

    public bool IsActivePlayerInput
    {
        get => _isActive;
        set
        {
            var wasActive = _isActive;
            _isActive = value;
            // Setting false twice raises the event once; handlers already read false.
            if (wasActive && !value)
            {
                Deactivated?.Invoke();
            }
        }
    }
}
