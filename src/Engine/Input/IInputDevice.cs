namespace Skyline.Engine.Input;

/// <summary>Reports hardware input changes to the input system at the start of each frame.</summary>
public interface IInputDevice
{
    void Read(InputSystem input);
}
