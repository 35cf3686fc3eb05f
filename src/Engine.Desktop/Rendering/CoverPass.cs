using Raylib_cs;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Renders the people who may cover the hero, after everything that may show through them. The alpha of what is there already says how much
/// of them is blended over it: little over a hero, all elsewhere.
/// </summary>
internal sealed class CoverPass(OutlinePass outlines) : IDisposable
{
    private const int Zero = 0;
    private const int One = 1;
    private const int SourceAlpha = 0x0302;
    private const int TargetAlpha = 0x0304;
    private const int OneMinusTargetAlpha = 0x0305;
    private const int Add = 0x8006;

    /// <summary>Of somebody more transparent, who fills the picture, the outline would stay behind as an empty shape.</summary>
    private const float LeastInked = 0.6f;

    private readonly ShaderProgram _depth = new("world.vert", "depth.frag", "DEPTH");

    public void Draw(ReadOnlySpan<DrawBatch> covers, WorldShaders shaders, FrameGeometry geometry, bool hasOutlines)
    {
        // From back to front.
        for (var i = covers.Length - 1; i >= 0; i--)
        {
            var cover = covers[i];
            DrawDepth(cover, shaders, geometry);
            Rlgl.EnableColorBlend();
            if (cover.Cover.Opacity < 1f)
            {
                Blend(Zero, One, Zero, SourceAlpha);
                shaders.Apply(cover.Material, cover.Overrides, cover.Cover.Opacity);
                geometry.Draw(cover);
            }

            Blend(TargetAlpha, OneMinusTargetAlpha, Zero, One);
            if (hasOutlines && cover.Cover.Opacity > LeastInked)
            {
                outlines.Draw(covers.Slice(i, 1), shaders, geometry);
            }

            shaders.Apply(cover.Material, cover.Overrides);
            geometry.Draw(cover);
            Rlgl.DisableColorBlend();
        }
    }

    public void Dispose() => _depth.Dispose();

    /// <summary>Changing it unbinds the shader.</summary>
    private static void Blend(int source, int target, int sourceAlpha, int targetAlpha)
    {
        Rlgl.SetBlendFactorsSeparate(source, target, sourceAlpha, targetAlpha, Add, Add);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
    }

    /// <summary>Otherwise a body's far side and the inside of its outline would show through.</summary>
    private void DrawDepth(DrawBatch cover, WorldShaders shaders, FrameGeometry geometry)
    {
        Rlgl.ColorMask(false, false, false, false);
        shaders.Use(_depth);
        geometry.Draw(cover);
        Rlgl.ColorMask(true, true, true, true);
    }
}
