using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Rendering;
using Camera = Skyline.Engine.Cameras.Camera;
using Material = Skyline.Engine.Rendering.Material;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Runs the post-processing passes and presents the result.</summary>
internal sealed class PostProcessor(ScreenTriangle screen) : IDisposable
{
    private const int DepthSlot = 3;

    private readonly Dictionary<ShaderKind, ShaderProgram> _programs = [];
    private readonly ShaderProgram _antiAlias = new("screen.vert", "smooth.frag");
    private readonly ShaderProgram _upscale = new("screen.vert", "copy.frag");
    private RenderTarget? _spare;
    private RenderTarget? _antiAliased;

    /// <summary>Applies each material as a full-screen pass and returns the target with the result.</summary>
    public RenderTarget Run(IReadOnlyList<Material> materials, RenderTarget world, Camera camera, float time)
    {
        var last = world;
        for (var i = 0; i < materials.Count; i++)
        {
            var material = materials[i];
            if (IsIdle(material))
            {
                continue;
            }

            _spare = RenderTarget.EnsureSize(_spare, world.Width, world.Height, hasDepth: false);
            // Ping-pong: the second pass writes over the world's colour, which is no longer needed.
            var next = last == world ? _spare : world;
            next.Bind(withDepth: false);
            Draw(material, last.Color, world, camera, time);
            last = next;
        }

        return last;
    }

    /// <summary>Anti-aliases into the window. A smaller image is anti-aliased first and upscaled afterwards.</summary>
    public void Present(RenderTarget texture, int width, int height)
    {
        if (texture.Width == width && texture.Height == height)
        {
            BindScreen(width, height);
            AntiAlias(texture, isFlipped: false);
            return;
        }

        _antiAliased = RenderTarget.EnsureSize(_antiAliased, texture.Width, texture.Height, hasDepth: false);
        _antiAliased.Bind(withDepth: false);
        AntiAlias(texture, isFlipped: false);
        BindScreen(width, height);
        _upscale.Use();
        _upscale.SetSlot(MaterialValues.MainTexture, WorldShaders.TextureSlot);
        Rlgl.EnableTexture(_antiAliased.Color);
        screen.Draw();
    }

    /// <summary>Anti-aliases into the bound target, flipped for textures, whose rows start at the top.</summary>
    public void AntiAlias(RenderTarget texture, bool isFlipped)
    {
        _antiAlias.Use();
        _antiAlias.SetSlot(MaterialValues.MainTexture, WorldShaders.TextureSlot);
        _antiAlias.Set("IsFlipped", isFlipped ? 1f : 0f);
        _antiAlias.Set("Pixel", Pixel(texture));
        Rlgl.EnableTexture(texture.Color);
        screen.Draw();
    }

    public void Dispose()
    {
        _spare?.Dispose();
        _antiAliased?.Dispose();
        _antiAlias.Dispose();
        _upscale.Dispose();
        foreach (var program in _programs.Values)
        {
            program.Dispose();
        }
    }

    /// <summary>A full-screen pass is expensive: skip one that would change nothing.</summary>
    private static bool IsIdle(Material material) => material.Shader switch
    {
        ShaderKind.SpeedLines => material.Values.GetFloat("_SpeedLinesRemap", 1f) >= 1f,
        ShaderKind.Wave => material.Values.GetFloat("_Radius") <= 0f,
        _ => false,
    };

    private static void BindScreen(int width, int height)
    {
        Rlgl.DisableFramebuffer();
        // The window's depth buffer is never cleared, and after a resize it would hide everything.
        Rlgl.DisableDepthTest();
        Rlgl.Viewport(0, 0, width, height);
    }

    private static Vector4 Pixel(RenderTarget texture) => new(1f / texture.Width, 1f / texture.Height, texture.Width, texture.Height);

    private void Draw(Material material, uint texture, RenderTarget world, Camera camera, float time)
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
        program.SetSlot(MaterialValues.MainTexture, WorldShaders.TextureSlot);
        program.SetSlot("Distances", DepthSlot);
        Rlgl.ActiveTextureSlot(DepthSlot);
        Rlgl.EnableTexture(world.Depth);
        Rlgl.ActiveTextureSlot(WorldShaders.TextureSlot);
        Rlgl.EnableTexture(texture);
        screen.Draw();
    }
}
