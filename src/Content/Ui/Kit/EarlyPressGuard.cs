using Skyline.Engine.Scenes;

namespace Skyline.Content.Ui.Kit;

/// <summary>
/// Makes a window that opens by itself ignore the presses that were meant for the game: those of the first moment, and of whoever still
/// runs or strikes after it.
/// </summary>
public sealed class EarlyPressGuard : Component
{
    private const double Seconds = 0.7;

    /// <summary>A stick that never rests, or a key that something lies on, must not lock the player in.</summary>
    private const double MostSeconds = 5;

    private double _start;

    /// <summary>Whether it also lasts until the player has let go of everything.</summary>
    public bool WaitsForRelease { get; init; } = true;

    public bool IsOver { get; private set; }

    protected override void OnEnabled()
    {
        _start = Runtime.Clock.UnscaledTime;
        IsOver = false;
        Runtime.Ui.Lock(this);
    }

    protected override void OnFrame()
    {
        var age = Runtime.Clock.UnscaledTime - _start;
        if (!IsOver && age >= Seconds && (!WaitsForRelease || age >= MostSeconds || !Runtime.Input.IsAnythingHeld))
        {
            IsOver = true;
            Runtime.Ui.Unlock(this);
        }
    }

    protected override void OnDisabled() => Runtime.Ui.Unlock(this);
}
