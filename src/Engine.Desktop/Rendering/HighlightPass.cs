using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Rendering;
using Camera = Skyline.Engine.Cameras.Camera;
using Color = Skyline.Engine.Core.Numerics.Color;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Renders highlights into their own target, where each shape erases the inside of its outline, and composites that over the world. Only
/// the part of the picture around them is touched.
/// </summary>
internal sealed class HighlightPass(ScreenTriangle screen) : IDisposable
{
    private const int DepthSlot = 3;
    private const int FrontSlot = 4;
    private const float MaxPixels = 6f;

    private readonly ShaderProgram _front = new("world.vert", "depth.frag", "DEPTH");
    private readonly ShaderProgram _outline = new("outline.vert", "outline.frag", "HIGHLIGHT");
    private readonly ShaderProgram _shape = new("world.vert", "highlight.frag", "DEPTH");
    private readonly ShaderProgram _copy = new("screen.vert", "copy.frag");
    private RenderTarget? _target;

    public void Draw(ReadOnlySpan<DrawBatch> batches, WorldShaders shaders, FrameGeometry geometry, RenderTarget world, Camera camera)
    {
        var view = camera.View * camera.Projection;
        var area = FindArea(batches, shaders.PixelSize, world, view, camera.Position);
        if (area.IsEmpty)
        {
            return;
        }

        _target = RenderTarget.EnsureSize(_target, world.Width, world.Height);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(area.MinX, area.MinY, area.Width, area.Height);
        DrawFronts(batches, shaders, geometry, area, view);
        Begin(world);
        DrawOutlines(batches, shaders, geometry);
        DrawShapes(batches, shaders, geometry, camera);
        Composite(world);
        Rlgl.DisableScissorTest();
    }

    public void Dispose()
    {
        _target?.Dispose();
        _front.Dispose();
        _outline.Dispose();
        _shape.Dispose();
        _copy.Dispose();
    }

    private static Vector4 Premultiplied(Color color) => new(color.R * color.A, color.G * color.A, color.B * color.A, color.A);

    /// <summary>The part of the picture that highlighted objects and their outlines can cover.</summary>
    private static TexelArea FindArea(
        ReadOnlySpan<DrawBatch> batches, float pixelSize, RenderTarget world, in Matrix4x4 view, Vector3 eye)
    {
        var area = default(TexelArea);
        foreach (var batch in batches)
        {
            if (batch is { Renderer.Highlight.IsOn: true, Bounds: { } bounds })
            {
                var farthest = Vector3.Distance(eye, bounds.Center) + bounds.Radius;
                area = area.Union(world.PixelsOf(bounds.Expanded(MaxPixels * pixelSize * farthest), view));
            }
        }

        return area;
    }

    /// <summary>Characters don't count as hidden behind their own limbs, or behind each other.</summary>
    private void DrawFronts(
        ReadOnlySpan<DrawBatch> batches, WorldShaders shaders, FrameGeometry geometry, TexelArea area, in Matrix4x4 view)
    {
        _target!.Bind();
        Rlgl.ClearScreenBuffers();
        shaders.Use(_front);
        foreach (var batch in batches)
        {
            if ((batch.Material.Shader == ShaderKind.Character || batch.Renderer?.Highlight is { IsOn: true })
                && batch.Bounds is { } bounds && !_target.PixelsOf(bounds, view).Within(area).IsEmpty)
            {
                geometry.Draw(batch);
            }
        }
    }

    private void Begin(RenderTarget world)
    {
        _target!.Bind(withDepth: false);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableDepthTest();
        Rlgl.ActiveTextureSlot(DepthSlot);
        Rlgl.EnableTexture(world.Depth);
        Rlgl.ActiveTextureSlot(FrontSlot);
        Rlgl.EnableTexture(_target.Depth);
        Rlgl.ActiveTextureSlot(WorldShaders.TextureSlot);
    }

    private void DrawOutlines(ReadOnlySpan<DrawBatch> batches, WorldShaders shaders, FrameGeometry geometry)
    {
        shaders.Use(_outline);
        _outline.SetSlot("Distances", DepthSlot);
        foreach (var batch in batches)
        {
            if (batch.Renderer?.Highlight is { IsOn: true, IsOutlined: true } highlight)
            {
                var color = highlight.OutlineColor;
                _outline.Set("Ink", Premultiplied(color.WithAlpha(color.A * batch.Cover.Opacity)));
                _outline.Set("OccludedOpacity", highlight.OccludedOutlineOpacity);
                _outline.Set("Thickness", new Vector4(highlight.OutlineWidth, MaxPixels, 0f, 0f));
                _outline.Set("IsCharacter", batch.Material.Shader == ShaderKind.Character ? 1f : 0f);
                _outline.SetMaterial(batch.Material, own: null);
                _outline.Set("Size", batch.Mesh.Bounds.Size.Length());
                geometry.Draw(batch);
            }
        }
    }

    private void DrawShapes(ReadOnlySpan<DrawBatch> batches, WorldShaders shaders, FrameGeometry geometry, Camera camera)
    {
        shaders.Use(_shape);
        _shape.SetSlot("Distances", DepthSlot);
        _shape.SetSlot("Fronts", FrontSlot);
        _shape.Set("Planes", new Vector4(camera.Near, camera.Far, 0f, 0f));
        foreach (var batch in batches)
        {
            if (batch.Renderer?.Highlight is { IsOn: true } highlight)
            {
                _shape.Set("HiddenColor", highlight.ShowsWhenOccluded ? Premultiplied(highlight.OccludedColor) : Vector4.Zero);
                _shape.Set("IsOutlined", highlight.IsOutlined ? 1f : 0f);
                geometry.Draw(batch);
            }
        }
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
