using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Camera = Skyline.Engine.Cameras.Camera;
using Color = Skyline.Engine.Core.Numerics.Color;
using Material = Skyline.Engine.Rendering.Material;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The world shaders, compiled on first use, with camera and light uniforms set once per view.</summary>
internal sealed class WorldShaders(TextureCache textures, ShadowRenderer shadows) : IDisposable
{
    public const int TextureSlot = 0;

    private const int ShadowSlot = 1;

    private readonly Dictionary<Variant, ShaderProgram> _programs = [];
    private readonly HashSet<ShaderProgram> _prepared = [];
    private Daylight _daylight = null!;
    private Camera _camera = null!;
    private float _time;

    /// <summary>How large a pixel is one metre away, in metres.</summary>
    public float PixelSize { get; private set; }

    public void Begin(Daylight daylight, Camera camera, float time, int height)
    {
        _daylight = daylight;
        _camera = camera;
        _time = time;
        PixelSize = 2f * MathF.Tan(camera.FieldOfView * 0.5f * Maths.DegreesToRadians) / height;
        _prepared.Clear();
        Rlgl.ActiveTextureSlot(ShadowSlot);
        Rlgl.EnableTexture(shadows.Texture);
        Rlgl.ActiveTextureSlot(TextureSlot);
    }

    /// <summary>Binds a material for the next draw; per-object overrides go first.</summary>
    /// <param name="material">The material.</param>
    /// <param name="own">The overrides.</param>
    /// <param name="opacity">Lets a solid material be seen through.</param>
    public void Apply(Material material, MaterialValues? own, float? opacity = null)
    {
        var texture = own?.GetTexture(MaterialValues.MainTexture) ?? material.Values.GetTexture(MaterialValues.MainTexture);
        var program = Program(material, texture is not null, material.IsTransparent || opacity is not null);
        Use(program);
        program.SetMaterial(material, own);
        if (opacity is { } share)
        {
            program.Set("_Opacity", share);
        }

        if (texture is not null)
        {
            Rlgl.EnableTexture(textures[texture]);
        }
    }

    /// <summary>Binds a shader, and sets camera and light on its first use in a view.</summary>
    public void Use(ShaderProgram program)
    {
        program.Use();
        if (!_prepared.Add(program))
        {
            return;
        }

        program.Set("ViewProjection", _camera.View * _camera.Projection);
        program.Set("Eye", new Vector4(_camera.Position, 1f));
        program.Set("Gaze", new Vector4(_camera.Forward, 0f));
        program.Set("Subject", _camera.Subject is { } subject ? new Vector4(subject, _camera.IsBehindWall ? 2f : 1f) : Vector4.Zero);
        program.Set("ToSun", new Vector4(Vector3.Normalize(_daylight.SunDirection), 0f));
        program.Set("SunLight", Vector(_daylight.SunColor));
        program.Set("SkyLight", Vector(_daylight.SkyLight));
        program.Set("GroundLight", Vector(_daylight.GroundLight));
        program.Set("Zenith", Vector(_daylight.Zenith));
        program.Set("Horizon", Vector(_daylight.Horizon));
        program.Set("SunnyHorizon", Vector(_daylight.SunnyHorizon));
        program.Set("WindowLight", Vector(_daylight.WindowLight));
        // The shader squares what is lost, so the share at 1,000 m is given by its root.
        program.Set("Air", -MathF.Log2(1f - MathF.Sqrt(_daylight.Haze)) / 1000f);
        program.Set("Time", _time);
        program.Set("PixelSize", PixelSize);
        program.SetSlot(MaterialValues.MainTexture, TextureSlot);
        program.SetSlot("ShadowMap", ShadowSlot);
        shadows.SetUniforms(program);

        static Vector4 Vector(Color color) => new(color.R, color.G, color.B, color.A);
    }

    public void Dispose()
    {
        foreach (var program in _programs.Values)
        {
            program.Dispose();
        }
    }

    private static ShaderProgram Build(Variant variant)
    {
        (bool IsWanted, string Name)[] switches =
        [
            (variant.Surface is ShaderKind.Facade or ShaderKind.Matte or ShaderKind.Relief or ShaderKind.Water, "FLAT"),
            (variant.Opens, "OPENS"),
            (variant.Surface is ShaderKind.Water, "WATER"),
            (variant.Surface is ShaderKind.Facade, "FACADE"),
            (variant.Surface is ShaderKind.Foliage, "FOLIAGE"),
            (variant.Surface is ShaderKind.Character, "CHARACTER"),
            (variant.HasTexture, "TEXTURED"),
            (variant.IsTransparent, "TRANSPARENT"),
            // Four times the samples: software rendering affords them on the ground only, where people's shadows fall.
            (variant.Surface is ShaderKind.Matte or ShaderKind.Relief || GpuInfo.HasGpu(), "ROUND_SHADOWS"),
        ];
        var shading = variant.Surface switch
        {
            ShaderKind.Foliage or ShaderKind.Character => ShaderKind.Comic,
            ShaderKind.Relief => ShaderKind.Matte,
            var surface => surface,
        };
        var fragment = $"{shading.ToString().ToLowerInvariant()}.frag";
        return new ShaderProgram("world.vert", fragment, [.. switches.Where(static s => s.IsWanted).Select(static s => s.Name)]);
    }

    private ShaderProgram Program(Material material, bool hasTexture, bool isTransparent)
    {
        var opens = material.Shader == ShaderKind.Relief || (material.Shader == ShaderKind.Facade && _camera.IsBehindWall);
        var key = new Variant(material.Shader, hasTexture, isTransparent, opens);
        if (!_programs.TryGetValue(key, out var program))
        {
            _programs.Add(key, program = Build(key));
        }

        return program;
    }

    /// <param name="Opens">
    /// Before the camera's subject. Facades, which cover most of the picture, are spared the work while he is before them all.
    /// </param>
    private readonly record struct Variant(ShaderKind Surface, bool HasTexture, bool IsTransparent, bool Opens);
}
