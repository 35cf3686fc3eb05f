using Skyline.Engine.Rendering;

namespace Skyline.Engine.Ui.Batching;

/// <summary>
/// One draw call: triangles sharing a texture. Indices are relative to <paramref name="FirstVertex"/>, so 16 bits suffice.
/// </summary>
public readonly record struct UiBatch(Texture Texture, int FirstVertex, int VertexCount, int FirstIndex, int IndexCount);
