using Skyline.Engine.Drawing;

namespace Skyline.Engine.Windows.Painting;

/// <summary>
/// One draw call: triangles sharing a texture. Indices are relative to <paramref name="FirstVertex"/>, so 16 bits suffice.
/// </summary>
public readonly record struct PaintBatch(Picture Picture, int FirstVertex, int VertexCount, int FirstIndex, int IndexCount);
