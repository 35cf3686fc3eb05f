namespace Skyline.Debugging.Replay;

/// <summary>One thing that the player did.</summary>
/// <param name="Delay">Seconds of game time since the recording began.</param>
/// <param name="Data">The action's name for a button, a vector for the stick and the camera, a flag for the touch.</param>
public readonly record struct RawInputAction(float Delay, InputActionType Type, object Data)
{
    public override string ToString() => $"{Delay}:{Type}_{Data}";
}
