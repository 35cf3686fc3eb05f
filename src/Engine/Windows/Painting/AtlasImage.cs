using System.Numerics;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Windows.Painting;

/// <summary>Where an image lies in the atlas, and where its corner lies from its origin, in pixels with y down.</summary>
internal readonly record struct AtlasImage(Picture? Page, Rect Uv, Vector2 Corner, Vector2 Size);
