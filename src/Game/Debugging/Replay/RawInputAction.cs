namespace Skyline.Debugging.Replay;

/// <summary>One thing that the player did.</summary>
/// <param name="Delay">Seconds of game time since the recording began.</param>
/// <param name="Data">A button's action name, the stick's or the camera's vector, the touch flag, or a frame's seconds.</param>
public readonly record struct RawInputAction(float Delay, InputActionType Type, object Data)
{
    public override string ToString() => $"{Delay}:{Type}_{Data}";
}
