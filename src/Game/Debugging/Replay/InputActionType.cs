namespace Skyline.Debugging.Replay;

/// <summary>What a recorded action did.</summary>
public enum InputActionType
{
    ButtonPress = 0,
    ButtonRelease = 1,
    Stick = 2,
    Camera = 3,
    TouchScreen = 4,

    /// <summary>A frame begins; the actions up to the next one happened in it.</summary>
    Frame = 5,
}
