/*
 * Draws three vertices from a vertex array without attributes, so the bound vertex shader has to
 * make the corners itself; culling is off only meanwhile.
 */
using Raylib_cs;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A full-screen triangle for the bound shader.</summary>
internal sealed class ScreenTriangle : IDisposable
{
    private readonly uint _array = Rlgl.LoadVertexArray();

    public void Draw()
    {
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.EnableBackfaceCulling();
    }

    public void Dispose() => Rlgl.UnloadVertexArray(_array);
}
