/*
 * Keeps a depth map of sun shadows across frames and redraws only the rectangles that changed.
 * Gather resets the cascades if the sun or the instance sets changed, moves them with the camera,
 * and culls casters for each newly covered patch and for moving objects nearby. Draw then erases
 * the last moving shadows by copying from the static map, redraws the new patches and adds the
 * moving casters. Call Gather once before each Draw, because the two lists of moving areas swap
 * there. SetUniforms hands a shader the matrices and offsets that locate the cascades.
 */
using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Camera = Skyline.Engine.Cameras.Camera;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Sun shadows in one map: a fine cascade near the camera and a coarse one for the whole city. Static casters are drawn once, when a
/// cascade reaches them; moving ones are added to the fine cascade each frame and erased again.
/// </summary>
internal sealed class ShadowRenderer : IDisposable
{
    private const float Ahead = 26f;

    /// <summary>The cosine of half a degree.</summary>
    private const float SameSun = 0.99996f;

    private readonly ScreenTriangle _screen;
    private readonly FrameGeometry _geometry;
    private readonly ShadowCascade _near = new(176f, mostStretch: 3f, firstRow: 0);
    private readonly ShadowCascade _far = new(1800f, mostStretch: 1f, firstRow: ShadowCascade.Pixels);
    private readonly ShadowMap _map = new(ShadowCascade.Pixels, 2 * ShadowCascade.Pixels, isCompared: true);
    /// <summary>
    /// Holds the near cascade alone, at the same pixels as in the combined map, because that
    /// cascade starts at row 0. One patch rectangle thus serves both maps.
    /// </summary>
    private readonly ShadowMap _static = new(ShadowCascade.Pixels, ShadowCascade.Pixels, isCompared: false);
    private readonly ShaderProgram _depth = new("world.vert", "depth.frag", "DEPTH");
    private readonly ShaderProgram _copy = new("screen.vert", "copydepth.frag");
    private readonly ShadowCasters _nearCasters;
    private readonly ShadowCasters _farCasters;
    private readonly ShadowCasters _movingCasters;
    private List<TexelArea> _moving = [];
    private List<TexelArea> _lastMoving = [];
    private Vector3 _toSun;
    private int _version;

    public ShadowRenderer(ScreenTriangle screen, FrameGeometry geometry)
    {
        _screen = screen;
        _geometry = geometry;
        // A static shadow stays while the camera approaches, so its LOD can't depend on distance.
        _nearCasters = new(_near, static () => new ViewCuller { LodBias = float.MaxValue, LodOffset = 1, MinRadius = 0.3f });
        // Before stretching, a far texel is about ten times as wide as a near one: 1800 / 3072 =
        // 0.59 m against 176 / 3072 = 0.057 m. The least radius grows by the same factor.
        _farCasters = new(_far, static () => new ViewCuller { LodBias = float.MaxValue, LodOffset = 9, MinRadius = 3f });
        _movingCasters = new(_near, static () => new ViewCuller());
    }

    public uint Texture => _map.Texture;

    public long Triangles => _nearCasters.Triangles + _farCasters.Triangles + _movingCasters.Triangles;

    /// <summary>Sets a shader's shadow uniforms.</summary>
    public void SetUniforms(ShaderProgram program)
    {
        program.Set("NearShadows", _near.Matrix);
        program.Set("FarShadows", _far.Matrix);
        program.Set("ShadowMiddles", new Vector4(_near.Center, _far.Center.X, _far.Center.Y));
        const float pixel = 1f / ShadowCascade.Pixels;
        // As scale and offset, the last two take 0 to the middle of the first of 3073 texels and 1
        // to the middle of the last.
        program.Set("ShadowTexels", new Vector4(_near.Texel, _far.Texel, 1f - pixel, 0.5f * pixel));
    }

    /// <summary>Finds the areas to redraw and culls their casters.</summary>
    public void Gather(RenderScene lists, Camera camera)
    {
        InvalidateChanged(lists);
        var focus = camera.Position + camera.Forward.Flat().Normalized() * Ahead;
        // The near cascade must move before GatherMoving, which clips its area to the square now
        // held.
        GatherStatic(_near, _nearCasters, focus, lists, camera);
        GatherStatic(_far, _farCasters, focus, lists, camera);
        GatherMoving(focus, lists, camera);
    }

    public void Draw()
    {
        EraseMoving();
        _depth.Use();
        _nearCasters.Draw(_static, _depth, _geometry, clears: true);
        _nearCasters.Draw(_map, _depth, _geometry, clears: true);
        _farCasters.Draw(_map, _depth, _geometry, clears: true);
        _movingCasters.Draw(_map, _depth, _geometry, clears: false);
    }

    public void Dispose()
    {
        _map.Dispose();
        _static.Dispose();
        _depth.Dispose();
        _copy.Dispose();
    }

    private void InvalidateChanged(RenderScene lists)
    {
        var toSun = Vector3.Normalize(lists.Daylight.SunDirection);
        var version = 0;
        foreach (var set in lists.InstanceSets)
        {
            // Adding 1 lets a visible set of version 0 count: visible versions 0 and 3 sum to 5,
            // and hiding the first leaves 4.
            version += set.IsVisible ? set.Version + 1 : 0;
        }

        // A sun that wanders moves its shadows in small steps, not every frame.
        if (version != _version || !(Vector3.Dot(toSun, _toSun) > SameSun))
        {
            _version = version;
            _toSun = toSun;
            // _toSun starts as zero, so the first dot product is 0 and both cascades get their
            // matrix before they are first moved.
            _near.Reset(toSun);
            _far.Reset(toSun);
        }
    }

    private void GatherStatic(ShadowCascade field, ShadowCasters casters, Vector3 focus, RenderScene lists, Camera camera)
    {
        casters.Patches.Clear();
        // Lists nothing while the position rounds to the same stride of 64 texels, so static
        // casters are then neither culled nor drawn.
        field.MoveTo(focus, casters.Patches);
        for (var i = 0; i < casters.Patches.Count; i++)
        {
            var culler = casters.Begin(i, camera.Position);
            culler.AddStatic(lists, camera.Layers, shadowsOnly: true);
            culler.Finish(_geometry.Instances);
        }
    }

    private void GatherMoving(Vector3 focus, RenderScene lists, Camera camera)
    {
        (_moving, _lastMoving) = (_lastMoving, _moving);
        _moving.Clear();
        var preset = lists.Quality.Preset;
        var (patches, reach) = (_movingCasters.Patches, new Vector3(preset.DynamicShadowDistance, 0f, preset.DynamicShadowDistance));
        patches.Clear();
        _near.Split(_near.Under(new Bounds(focus - reach, focus + reach)), patches);
        for (var i = 0; i < patches.Count; i++)
        {
            var culler = _movingCasters.Begin(i, camera.Position);
            culler.LodOffset = preset.DynamicShadowLodOffset;
            culler.AddDynamic(lists, camera.Layers, _geometry, shadowsOnly: true);
            culler.Finish(_geometry.Instances);
            foreach (var bounds in culler.MovingBounds)
            {
                // Clipping to the patch keeps the erased area inside pixels that were drawn; a box
                // across the map's wrap is recorded in each patch it touches.
                if (patches[i].PixelsOf(_near.Under(bounds)) is { IsEmpty: false } pixels)
                {
                    _moving.Add(pixels);
                }
            }
        }
    }

    private void EraseMoving()
    {
        _copy.Use();
        _copy.SetSlot("Standing", 0);
        Rlgl.EnableTexture(_static.Texture);
        // Erasing must put greater depths back over the smaller ones of moving casters, which a
        // normal depth test would reject.
        OpenGl.OverwriteDepth(true);
        foreach (var pixels in _lastMoving)
        {
            _map.Begin(pixels);
            _screen.Draw();
        }

        OpenGl.OverwriteDepth(false);
        Rlgl.DisableTexture();
    }
}
