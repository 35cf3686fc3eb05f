using Skyline.Engine.Core;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Ui.Heroes.Preview;

/// <summary>Turns drags over its element, and the right stick, into angles.</summary>
public sealed class TurntableArea : Control
{
    private const float StickDegreesPerSecond = 200f;

    /// <summary>Raised with degrees; negative unless the movement goes left.</summary>
    public event Action<float>? Turned;

    /// <summary>Degrees per pixel dragged.</summary>
    public float RotationSensitivity { get; init; } = 0.3f;

    public bool ReadsStick { get; init; }

    protected override bool IsDraggable => true;

    protected override void OnDragged(Pointer pointer) =>
        Turned?.Invoke(pointer.Delta.Length() * RotationSensitivity * (pointer.Delta.X < 0f ? 1f : -1f));

    protected override void OnFrame()
    {
        if (ReadsStick && Runtime.Input.RightStick.X is not 0f and var tilt)
        {
            Turned?.Invoke(-tilt * StickDegreesPerSecond * Runtime.Clock.UnscaledFrameTime);
        }
    }
}
