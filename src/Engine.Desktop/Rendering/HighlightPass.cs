using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Rendering;
using Color = Skyline.Engine.Core.Numerics.Color;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Renders highlights into their own target, where each shape erases the inside of its outline, and composites that over the world.
/// </summary>
internal sealed class HighlightPass(ScreenTriangle screen) : IDisposable
{
    private const int DepthSlot = 3;
    private const float MaxPixels = 6f;

    private readonly ShaderProgram _outline = new("outline.vert", "outline.frag", "HIGHLIGHT");
    private readonly ShaderProgram _shape = new("world.vert", "highlight.frag", "DEPTH");
    private readonly ShaderProgram _copy = new("screen.vert", "copy.frag");
    private RenderTarget? _target;

    public void Draw(ReadOnlySpan<DrawBatch> batches, WorldShaders shaders, FrameGeometry geometry, RenderTarget world)
    {
        var isBegun = false;
        foreach (var batch in batches)
        {
            if (batch.Renderer?.Highlight is { IsOn: true } highlight)
            {
                if (!isBegun)
                {
                    Begin(world);
                    isBegun = true;
                }

                Draw(batch, highlight, shaders, geometry);
            }
        }

        if (isBegun)
        {
            Composite(world);
        }
    }

    public void Dispose()
    {
        _target?.Dispose();
        _outline.Dispose();
        _shape.Dispose();
        _copy.Dispose();
    }

    private static Vector4 Vector(Color color) => new(color.R, color.G, color.B, color.A);

    private static Vector4 Premultiplied(Color color) => new(color.R * color.A, color.G * color.A, color.B * color.A, color.A);

    private void Begin(RenderTarget world)
    {
        _target = RenderTarget.EnsureSize(_target, world.Width, world.Height);
        _target.Bind(withDepth: false);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableDepthTest();
        Rlgl.ActiveTextureSlot(DepthSlot);
        Rlgl.EnableTexture(world.Depth);
        Rlgl.ActiveTextureSlot(WorldShaders.TextureSlot);
    }

    private void Draw(DrawBatch batch, Highlight highlight, WorldShaders shaders, FrameGeometry geometry)
    {
        if (highlight.IsOutlined)
        {
            shaders.Use(_outline);
            _outline.Set("Ink", Premultiplied(highlight.OutlineColor));
            _outline.SetSlot("Distances", DepthSlot);
            _outline.Set("OccludedOpacity", highlight.OccludedOutlineOpacity);
            _outline.Set("Thickness", new Vector4(highlight.OutlineWidth, MaxPixels, 0f, 0f));
            _outline.Set("IsCharacter", batch.Material.Shader == ShaderKind.Character ? 1f : 0f);
            geometry.Draw(batch);
        }

        shaders.Use(_shape);
        _shape.SetSlot("Distances", DepthSlot);
        _shape.Set("HiddenColor", highlight.ShowsWhenOccluded ? Vector(highlight.OccludedColor) : Vector4.Zero);
        geometry.Draw(batch);
    }

    private void Composite(RenderTarget world)
    {
        world.Bind();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        _copy.Use();
        _copy.SetSlot(MaterialValues.MainTexture, WorldShaders.TextureSlot);
        Rlgl.EnableTexture(_target!.Color);
        screen.Draw();
        Rlgl.DisableColorBlend();
        Rlgl.EnableDepthTest();
    }
}
