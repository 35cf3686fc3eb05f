namespace Skyline.Engine.Input;

/// <summary>Reads the player's hands: tells the input system at the start of each frame what has changed.</summary>
public interface IInputDevice
{
    void Read(InputSystem input);
}
