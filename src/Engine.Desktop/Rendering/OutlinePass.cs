using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Renders the dark outline of near objects as an inverted hull.</summary>
internal sealed class OutlinePass : IDisposable
{
    /// <summary>Beyond this many metres an outline would only blur the object.</summary>
    private const float MaxDistance = 26f;

    private const float MaxPixels = 2.4f;

    private static readonly Vector4 Ink = new(0.07f, 0.06f, 0.11f, 1f);

    private readonly ShaderProgram _program = new("outline.vert", "outline.frag");

    public void Draw(ReadOnlySpan<DrawBatch> batches, WorldShaders shaders, FrameGeometry geometry)
    {
        shaders.Use(_program);
        _program.Set("Ink", Ink);
        Rlgl.SetCullFace(1);
        foreach (var batch in batches)
        {
            if (batch.Outline > 0f && batch.Nearest < MaxDistance && !batch.Material.IsTransparent)
            {
                _program.Set("Thickness", new Vector4(batch.Outline * (1f + batch.Cover.Likelihood), MaxPixels, 0f, 0f));
                _program.Set("IsCharacter", batch.Material.Shader == ShaderKind.Character ? 1f : 0f);
                _program.SetMaterial(batch.Material, batch.Overrides);
                _program.Set("Size", batch.Mesh.Bounds.Size.Length());
                geometry.Draw(batch);
            }
        }

        Rlgl.SetCullFace(0);
    }

    public void Dispose() => _program.Dispose();
}
