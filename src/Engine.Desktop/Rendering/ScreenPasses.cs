using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Rendering;
using Camera = Skyline.Engine.Cameras.Camera;
using Material = Skyline.Engine.Rendering.Material;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Takes the finished picture of the world through the passes that cover the whole of it, and on to where it is shown.</summary>
internal sealed class ScreenPasses(ScreenTriangle screen) : IDisposable
{
    private const int DistanceSlot = 3;

    private readonly Dictionary<ShaderKind, ShaderProgram> _programs = [];
    private readonly ShaderProgram _smooth = new("screen.vert", "smooth.frag");
    private readonly ShaderProgram _enlarge = new("screen.vert", "copy.frag");
    private FrameTarget? _spare;
    private FrameTarget? _smoothed;

    /// <summary>Draws the world through each material; gives the target that holds the result.</summary>
    public FrameTarget Run(IReadOnlyList<Material> materials, FrameTarget world, Camera camera, float time)
    {
        var last = world;
        for (var i = 0; i < materials.Count; i++)
        {
            var material = materials[i];
            if (IsIdle(material))
            {
                continue;
            }

            _spare = FrameTarget.Fit(_spare, world.Width, world.Height);
            // A second pass reads the first one's result and writes over the world's colours, which nobody needs any more.
            var next = last == world ? _spare : world;
            next.Begin(withDepth: false);
            Draw(material, last.Color, world, camera, time);
            last = next;
        }

        return last;
    }

    /// <summary>Smooths the edges and fills the window. A smaller picture is smoothed first and enlarged then.</summary>
    public void Show(FrameTarget picture, int width, int height)
    {
        if (picture.Width == width && picture.Height == height)
        {
            BindScreen(width, height);
            Smooth(picture, isFlipped: false);
            return;
        }

        _smoothed = FrameTarget.Fit(_smoothed, picture.Width, picture.Height);
        _smoothed.Begin(withDepth: false);
        Smooth(picture, isFlipped: false);
        BindScreen(width, height);
        _enlarge.Use();
        _enlarge.SetSlot("Picture", SurfaceShaders.PictureSlot);
        Rlgl.EnableTexture(_smoothed.Color);
        screen.Draw();
    }

    /// <summary>Smooths the edges and fills whatever is bound now, upside down for pictures, whose rows begin at the top.</summary>
    public void Smooth(FrameTarget picture, bool isFlipped)
    {
        _smooth.Use();
        _smooth.SetSlot("Picture", SurfaceShaders.PictureSlot);
        _smooth.Set("IsFlipped", isFlipped ? 1f : 0f);
        _smooth.Set("Pixel", Pixel(picture));
        Rlgl.EnableTexture(picture.Color);
        screen.Draw();
    }

    public void Dispose()
    {
        _spare?.Dispose();
        _smoothed?.Dispose();
        _smooth.Dispose();
        _enlarge.Dispose();
        foreach (var program in _programs.Values)
        {
            program.Dispose();
        }
    }

    /// <summary>A pass over the whole picture is dear: one that would change nothing is left out.</summary>
    private static bool IsIdle(Material material) => material.Shader switch
    {
        ShaderKind.SpeedLines => material.Values.GetFloat("_SpeedLinesRemap", 1f) >= 1f,
        ShaderKind.Wave => material.Values.GetFloat("_Radius") <= 0f,
        _ => true,
    };

    private static void BindScreen(int width, int height)
    {
        Rlgl.DisableFramebuffer();
        // Nobody clears the window's own distances: after a change of its size they would hide everything.
        Rlgl.DisableDepthTest();
        Rlgl.Viewport(0, 0, width, height);
    }

    private static Vector4 Pixel(FrameTarget picture) => new(1f / picture.Width, 1f / picture.Height, picture.Width, picture.Height);

    private void Draw(Material material, uint picture, FrameTarget world, Camera camera, float time)
    {
        if (!_programs.TryGetValue(material.Shader, out var program))
        {
            program = new ShaderProgram("screen.vert", $"{material.Shader.ToString().ToLowerInvariant()}.frag");
            _programs.Add(material.Shader, program);
        }

        program.Use();
        program.SetMaterial(material, null);
        program.Set("Pixel", Pixel(world));
        program.Set("Time", time);
        Matrix4x4.Invert(camera.View * camera.Projection, out var inverse);
        program.Set("_ViewProjectInverse", inverse);
        program.SetSlot("Picture", SurfaceShaders.PictureSlot);
        program.SetSlot("Distances", DistanceSlot);
        Rlgl.ActiveTextureSlot(DistanceSlot);
        Rlgl.EnableTexture(world.Depth);
        Rlgl.ActiveTextureSlot(SurfaceShaders.PictureSlot);
        Rlgl.EnableTexture(picture);
        screen.Draw();
    }
}
