using System.Numerics;
using Raylib_cs;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Draws the dark line around things near the camera: each once more, a little larger and seen from within.</summary>
internal sealed class OutlinePass : IDisposable
{
    /// <summary>Beyond this many metres a line would only blur a thing.</summary>
    private const float Reach = 26f;

    private const float MostPixels = 2.4f;

    private static readonly Vector4 Ink = new(0.07f, 0.06f, 0.11f, 1f);

    private readonly ShaderProgram _program = new("outline.vert", "outline.frag");

    public void Draw(ReadOnlySpan<DrawBatch> batches, SurfaceShaders shaders, ThingDrawer things)
    {
        shaders.Use(_program);
        _program.Set("Ink", Ink);
        Rlgl.SetCullFace(1);
        foreach (var batch in batches)
        {
            if (batch.Outline > 0f && batch.Nearest < Reach && !batch.Material.IsTransparent)
            {
                _program.Set("Thickness", new Vector4(batch.Outline, MostPixels, 0f, 0f));
                things.Draw(batch);
            }
        }

        Rlgl.SetCullFace(0);
    }

    public void Dispose() => _program.Dispose();
}
