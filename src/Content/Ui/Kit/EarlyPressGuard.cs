using Skyline.Engine.Scenes;

namespace Skyline.Content.Ui.Kit;

/// <summary>
/// Makes a window that opens by itself ignore the presses that were meant for the game: those of the first moment, and of whoever still
/// runs or strikes after it.
/// </summary>
public sealed class EarlyPressGuard : Component
{
    public const double Seconds = 0.7;

    private double _end;

    protected override void OnEnabled()
    {
        _end = Runtime.Clock.UnscaledTime + Seconds;
        Runtime.Ui.Lock(this);
    }

    protected override void OnFrame()
    {
        if (Runtime.Clock.UnscaledTime >= _end && !Runtime.Input.IsAnythingDown)
        {
            Runtime.Ui.Unlock(this);
        }
    }

    protected override void OnDisabled() => Runtime.Ui.Unlock(this);
}
