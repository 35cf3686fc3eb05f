/*
 * Frees a captured pointer on Escape or lost focus and remembers that, so that Tick can capture it
 * again after a click.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Input;

namespace Skyline.Presentation.Input;

/// <summary>Releases the mouse on Escape or when the window loses focus; a click captures it again.</summary>
public sealed class PointerRelease(Runtime runtime) : IInitialize, ITick, IDisposable
{
    /// <summary>
    /// Set only when a captured pointer is freed here, so a click doesn't capture one that this
    /// class never released.
    /// </summary>
    private bool _isReleased;

    public void Initialize() => runtime.FocusChanged += OnFocusChanged;

    public void Dispose() => runtime.FocusChanged -= OnFocusChanged;

    public void Tick()
    {
        if (runtime.Input.CapturesPointer && runtime.Input.WasPressed(Key.Escape))
        {
            Release();
        }
        else if (_isReleased && runtime.Input.WasReleased(MouseButton.Left))
        {
            // Reached when the left button goes up, so the click is over before the pointer is
            // captured.
            _isReleased = false;
            runtime.Input.CapturesPointer = true;
        }
    }

    private void OnFocusChanged()
    {
        if (runtime.Input.CapturesPointer && !runtime.HasFocus)
        {
            Release();
        }
    }

    private void Release()
    {
        _isReleased = true;
        runtime.Input.CapturesPointer = false;
    }
}
