/*
 * Draws highlighted things on a transparent sheet of the world's size and then blends that sheet
 * over the world. Each thing may first get an outline, and its shape is then drawn over the
 * outline's inside, so the order within the loop matters. The shape shader reads the world's depth
 * texture, which must therefore still hold the finished world. The sheet is kept between calls and
 * refitted when the world's size changes.
 */
using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Drawing;
using Color = Skyline.Engine.Numerics.Color;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>
/// Draws highlighted things on a sheet of their own, where the shape wipes the inside of its outline, and lays the sheet over the world.
/// </summary>
internal sealed class HighlightPass(ScreenTriangle screen) : IDisposable
{
    private const int DistanceSlot = 3;

    private readonly ShaderProgram _outline = new("outline.vert", "outline.frag");
    private readonly ShaderProgram _shape = new("world.vert", "highlight.frag", "DEPTH");
    private readonly ShaderProgram _copy = new("screen.vert", "copy.frag");
    private FrameTarget? _sheet;

    /// <summary>Adds one thing: draws it with the shader that is in use.</summary>
    public delegate void DrawThing(object thing);

    public void Draw(List<(Highlight Highlight, object Thing)> things, SurfaceShaders shaders, FrameTarget world, DrawThing draw)
    {
        if (things.Count == 0)
        {
            // Nothing has been bound or changed yet, so a view without highlights costs nothing.
            return;
        }

        _sheet = FrameTarget.Fit(_sheet, world.Width, world.Height);
        _sheet.Begin(withDepth: false);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableDepthTest();
        Rlgl.ActiveTextureSlot(DistanceSlot);
        Rlgl.EnableTexture(world.Depth);
        // Leaves the picture slot active, because textures enabled later, among them the sheet
        // itself, go into whichever slot was chosen last.
        Rlgl.ActiveTextureSlot(SurfaceShaders.PictureSlot);
        foreach (var (highlight, thing) in things)
        {
            if (highlight.IsOutlined)
            {
                shaders.Use(_outline);
                _outline.Set("Ink", Premultiplied(highlight.OutlineColor));
                _outline.Set("Thickness", highlight.OutlineWidth);
                draw(thing);
            }

            shaders.Use(_shape);
            _shape.SetSlot("Distances", DistanceSlot);
            _shape.Set("HiddenColor", highlight.ShowsWhenHidden ? Vector(highlight.HiddenColor) : Vector4.Zero);
            draw(thing);
        }

        world.Begin();
        Rlgl.EnableColorBlend();
        // Adds the sheet's colour as it is and dims the world by the sheet's alpha. Ink is
        // multiplied beforehand to suit: (1, 0.5, 0) at alpha 0.5 is written as (0.5, 0.25, 0,
        // 0.5).
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        _copy.Use();
        _copy.SetSlot("Picture", SurfaceShaders.PictureSlot);
        Rlgl.EnableTexture(_sheet.Color);
        screen.Draw();
        Rlgl.DisableColorBlend();
        Rlgl.EnableDepthTest();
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
}
