using Skyline.Engine.Drawing;

namespace Skyline.Engine.Windows.Painting;

/// <summary>
/// Triangles of one picture, drawn in one call. Its indices count from <paramref name="FirstVertex"/>, so 16 bits always do.
/// </summary>
public readonly record struct PaintBatch(Picture Picture, int FirstVertex, int VertexCount, int FirstIndex, int IndexCount);
