/*
 * Chooses, builds and feeds the shaders that surfaces are drawn with. Begin must come first for
 * each view: it stores camera, light and time and binds both shadow maps. Wear then picks the
 * program for a material, takes it into use and sets what belongs to that one thing. Use sends the
 * view's values to a program only once per view, and it also serves programs that other classes
 * own.
 */
using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Camera = Skyline.Engine.Cameras.Camera;
using Color = Skyline.Engine.Numerics.Color;
using Material = Skyline.Engine.Drawing.Material;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>The shaders of all kinds of surface, made when first needed, and told of camera and light once for each view.</summary>
internal sealed class SurfaceShaders(PictureStore pictures, Shadows shadows) : IDisposable
{
    /// <summary>
    /// Begin leaves this slot active, and callers rely on that when they enable a picture without
    /// choosing a slot. Whoever activates another must switch back.
    /// </summary>
    public const int PictureSlot = 0;

    private const int NearShadowSlot = 1;
    private const int FarShadowSlot = 2;

    /// <summary>
    /// One program for each combination in the key, kept until Dispose, so that shaders are
    /// compiled only once.
    /// </summary>
    private readonly Dictionary<(Surface, bool HasPicture, bool IsTransparent), ShaderProgram> _programs = [];
    /// <summary>
    /// The programs that already know the present view.
    /// </summary>
    private readonly HashSet<ShaderProgram> _prepared = [];
    private Daylight _daylight = null!;
    private Camera _camera = null!;
    private float _time;
    private float _pixelSize;

    /// <summary>
    /// Call it after the shadow maps have been drawn and before any Use or Wear of the view.
    /// </summary>
    public void Begin(Daylight daylight, Camera camera, float time, int height)
    {
        (_daylight, _camera, _time) = (daylight, camera, time);
        // The height that one pixel covers at a distance of 1. A field of view of 90 degrees on
        // 1000 pixels gives 2 * 1 / 1000 = 0.002.
        _pixelSize = 2f * MathF.Tan(camera.FieldOfView * 0.5f * Maths.DegreesToRadians) / height;
        // Programs keep their values from the view before, so all have to be told anew.
        _prepared.Clear();
        Rlgl.ActiveTextureSlot(NearShadowSlot);
        Rlgl.EnableTexture(shadows.Near.Texture);
        Rlgl.ActiveTextureSlot(FarShadowSlot);
        Rlgl.EnableTexture(shadows.Far.Texture);
        Rlgl.ActiveTextureSlot(PictureSlot);
    }

    /// <summary>Makes a material ready for the next thing; an object's own values go first.</summary>
    public void Wear(Material material, MaterialValues? own, bool isFar)
    {
        // The object's own picture replaces the material's. Whether there is one at all also
        // decides which program is needed.
        var picture = own?.GetPicture("Picture") ?? material.Values.GetPicture("Picture");
        var program = Program(material, picture is not null);
        Use(program);
        program.SetMaterial(material, own);
        // Far things read the coarse map. Slot, matrix and texel size must all come from the same
        // map, and they are set for each thing because one program may serve near and far batches
        // in turn.
        var map = isFar ? shadows.Far : shadows.Near;
        program.SetSlot("ShadowMap", isFar ? FarShadowSlot : NearShadowSlot);
        program.Set("ShadowMatrix", map.Matrix);
        program.Set("ShadowTexel", new Vector4(map.Texel, map.Pixels, 0f, 0f));
        if (picture is not null)
        {
            // Without a picture the slot keeps its former texture, which does no harm as that
            // program was built without PICTURE.
            Rlgl.EnableTexture(pictures[picture]);
        }
    }

    /// <summary>Takes a shader into use; the first time in a view it learns of camera and light.</summary>
    public void Use(ShaderProgram program)
    {
        program.Use();
        // Add returns false for a program that is already in the set, and then only the switch to
        // it was needed.
        if (!_prepared.Add(program))
        {
            return;
        }

        program.Set("ViewProjection", _camera.View * _camera.Projection);
        program.Set("Eye", new Vector4(_camera.Position, 1f));
        program.Set("Gaze", new Vector4(_camera.Forward, 0f));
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
        program.Set("PixelSize", _pixelSize);
        program.SetSlot("Picture", PictureSlot);

        static Vector4 Vector(Color color) => new(color.R, color.G, color.B, color.A);
    }

    /// <summary>
    /// Frees only the programs made here; those handed to Use stay with their owners.
    /// </summary>
    public void Dispose()
    {
        foreach (var program in _programs.Values)
        {
            program.Dispose();
        }
    }

    private ShaderProgram Program(Material material, bool hasPicture)
    {
        // Everything that changes the switches or the shader file below has to be part of this
        // key, or two materials would wrongly share a program.
        var key = (material.Surface, hasPicture, material.IsTransparent);
        if (!_programs.TryGetValue(key, out var program))
        {
            var switches = new List<string>();
            AddIf(material.Surface is Surface.Facade or Surface.Matte or Surface.Water, "FLAT");
            AddIf(material.Surface is Surface.Water, "WATER");
            AddIf(material.Surface is Surface.Facade, "FACADE");
            AddIf(hasPicture, "PICTURE");
            AddIf(material.IsTransparent, "TRANSPARENT");
            AddIf(material.Surface is Surface.Foliage, "FOLIAGE");
            // Foliage has no file of its own: it is built from comic.frag with FOLIAGE switched
            // on. Water with a picture gives water.frag with FLAT, WATER and PICTURE.
            var shading = material.Surface is Surface.Foliage ? Surface.Comic : material.Surface;
            program = new ShaderProgram("world.vert", $"{shading.ToString().ToLowerInvariant()}.frag", [.. switches]);
            _programs.Add(key, program);

            void AddIf(bool isWanted, string name)
            {
                if (isWanted)
                {
                    switches.Add(name);
                }
            }
        }

        return program;
    }
}
