/*
 * Sets the daylight's sky light on each blend by interpolating between the two palettes' ambient
 * colours.
 */
using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Lighting;

/// <summary>Blends the ambient light.</summary>
public sealed class AmbientSwitcher : VisualProvider
{
    protected override void Blend(Palette previous, Palette current, float t) =>
        Daylight.SkyLight = Color.Lerp(previous.Ambient, current.Ambient, t);
}
