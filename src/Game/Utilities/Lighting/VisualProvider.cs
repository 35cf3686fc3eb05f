using Skyline.Engine.Core;
using Skyline.Engine.Rendering;

namespace Skyline.Utilities.Lighting;

/// <summary>Blends one aspect of the scene between two palettes.</summary>
public abstract class VisualProvider
{
    private Palette? _previous;
    private Palette? _current;

    protected static Daylight Daylight => Runtime.Current.Rendering.Daylight;

    /// <summary>Starts a blend from the current palette; the very first palette is applied immediately.</summary>
    public void Prepare(Palette newPalette)
    {
        _previous = _current ?? newPalette;
        _current = newPalette;
    }

    /// <summary>Applies the blend's progress, 0 to 1.</summary>
    public void SetVisual(float val)
    {
        if (_previous is not null && _current is not null)
        {
            Blend(_previous, _current, Math.Clamp(val, 0f, 1f));
        }
    }

    protected abstract void Blend(Palette previous, Palette current, float t);
}
