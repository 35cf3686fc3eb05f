using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Rendering;
using Color = Skyline.Engine.Core.Numerics.Color;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Draws highlighted things on a sheet of their own, where the shape wipes the inside of its outline, and lays the sheet over the world.
/// </summary>
internal sealed class HighlightPass(ScreenTriangle screen) : IDisposable
{
    private const int DistanceSlot = 3;
    private const float MostPixels = 6f;

    private readonly ShaderProgram _outline = new("outline.vert", "outline.frag");
    private readonly ShaderProgram _shape = new("world.vert", "highlight.frag", "DEPTH");
    private readonly ShaderProgram _copy = new("screen.vert", "copy.frag");
    private FrameTarget? _sheet;

    public void Draw(ReadOnlySpan<DrawBatch> batches, SurfaceShaders shaders, ThingDrawer things, FrameTarget world)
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

                Draw(batch, highlight, shaders, things);
            }
        }

        if (isBegun)
        {
            LayOver(world);
        }
    }

    public void Dispose()
    {
        _sheet?.Dispose();
        _outline.Dispose();
        _shape.Dispose();
        _copy.Dispose();
    }

    private static Vector4 Vector(Color color) => new(color.R, color.G, color.B, color.A);

    private static Vector4 Premultiplied(Color color) => new(color.R * color.A, color.G * color.A, color.B * color.A, color.A);

    private void Begin(FrameTarget world)
    {
        _sheet = FrameTarget.Fit(_sheet, world.Width, world.Height);
        _sheet.Begin(withDepth: false);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableDepthTest();
        Rlgl.ActiveTextureSlot(DistanceSlot);
        Rlgl.EnableTexture(world.Depth);
        Rlgl.ActiveTextureSlot(SurfaceShaders.PictureSlot);
    }

    private void Draw(DrawBatch batch, Highlight highlight, SurfaceShaders shaders, ThingDrawer things)
    {
        if (highlight.IsOutlined)
        {
            shaders.Use(_outline);
            _outline.Set("Ink", Premultiplied(highlight.OutlineColor));
            _outline.Set("Thickness", new Vector4(highlight.OutlineWidth, MostPixels, 0f, 0f));
            things.Draw(batch);
        }

        shaders.Use(_shape);
        _shape.SetSlot("Distances", DistanceSlot);
        _shape.Set("HiddenColor", highlight.ShowsWhenOccluded ? Vector(highlight.OccludedColor) : Vector4.Zero);
        things.Draw(batch);
    }

    private void LayOver(FrameTarget world)
    {
        world.Begin();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        _copy.Use();
        _copy.SetSlot("Picture", SurfaceShaders.PictureSlot);
        Rlgl.EnableTexture(_sheet!.Color);
        screen.Draw();
        Rlgl.DisableColorBlend();
        Rlgl.EnableDepthTest();
    }
}
