using Skyline.Engine.Drawing;
using Skyline.Engine.Running;

namespace Skyline.Utilities.Lighting;

/// <summary>Blends one part of what is seen between two palettes.</summary>
public abstract class VisualProvider
{
    private Palette? _previous;
    private Palette? _current;

    protected static Daylight Daylight => Runtime.Current.Drawing.Daylight;

    /// <summary>Makes the present palette the one to leave; the first of all is there at once.</summary>
    public void Prepare(Palette newPalette)
    {
        _previous = _current ?? newPalette;
        _current = newPalette;
    }

    /// <summary>Shows the way to the new palette, from 0 to 1.</summary>
    public void SetVisual(float val)
    {
        if (_previous is not null && _current is not null)
        {
            Blend(_previous, _current, Math.Clamp(val, 0f, 1f));
        }
    }

    protected abstract void Blend(Palette previous, Palette current, float t);
}
