using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Ui.Batching;

/// <summary>A region of the atlas and the offset of its corner from the image's origin, in pixels with y down.</summary>
internal readonly record struct AtlasRegion(Texture? Page, Rect Uv, Vector2 Corner, Vector2 Size)
{
    /// <summary>
    /// Pixels around the image that belong to its region. An edge fades to nothing within them, and filtering doesn't reach the next image.
    /// </summary>
    public const float Margin = 0.5f;
}
