using System.Numerics;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Windows.Painting;

/// <summary>A region of the atlas and the offset of its corner from the image's origin, in pixels with y down.</summary>
internal readonly record struct AtlasImage(Picture? Page, Rect Uv, Vector2 Corner, Vector2 Size);
