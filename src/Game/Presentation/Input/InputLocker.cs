using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Input;

/// <summary>Keeps the player's hands off all windows while one of them shows something that must not be cut short.</summary>
public sealed class InputLocker : Component
{
    public void Lock() => Runtime.Windows.IsLocked = true;

    public void Unlock() => Runtime.Windows.IsLocked = false;
}
