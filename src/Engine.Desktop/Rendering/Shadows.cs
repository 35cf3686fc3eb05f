/*
 * Maintains the sun's depth map across frames, so that a frame pays only for ground newly reached
 * and for things that move. FollowChanges resets both fields when the sun or the instance sets
 * change; the gathering methods then collect patches with their casters, and Draw puts them into
 * the maps. The standing map mirrors the near field without moving things and is the source for
 * wiping. Areas to wipe are remembered in two lists that swap in Gather, so each Gather needs its
 * Draw, in that order.
 */
using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Camera = Skyline.Engine.Cameras.Camera;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// The sun's shadows, in one map: a fine field near the camera and a coarse one of the whole town. What stands is drawn once, when a
/// field reaches it. What moves is added to the fine field every frame, and wiped off with a copy that holds only what stands.
/// </summary>
internal sealed class Shadows : IDisposable
{
    /// <summary>
    /// How far the focus of both fields lies in front of the camera; centred on the camera itself,
    /// half of the fine field would lie behind it.
    /// </summary>
    private const float Ahead = 26f;

    /// <summary>The cosine of half a degree.</summary>
    private const float SameSun = 0.99996f;

    private readonly ScreenTriangle _screen;
    private readonly ThingDrawer _things;
    private readonly ShadowField _near = new(176f, mostStretch: 3f, firstRow: 0);
    private readonly ShadowField _far = new(1800f, mostStretch: 1f, firstRow: ShadowField.Pixels);
    private readonly ShadowMap _map = new(ShadowField.Pixels, 2 * ShadowField.Pixels, isCompared: true);
    private readonly ShadowMap _standing = new(ShadowField.Pixels, ShadowField.Pixels, isCompared: false);
    private readonly ShaderProgram _depth = new("world.vert", "depth.frag", "DEPTH");
    private readonly ShaderProgram _copy = new("screen.vert", "copydepth.frag");
    private readonly ShadowCasters _nearCasters;
    private readonly ShadowCasters _farCasters;
    private readonly ShadowCasters _movingCasters;
    /// <summary>
    /// Areas in map pixels, not ground texels, so they still name the right place to wipe after the
    /// field has moved on.
    /// </summary>
    private List<TexelArea> _moving = [];
    private List<TexelArea> _lastMoving = [];
    private Vector3 _toSun;
    private int _version;

    public Shadows(ScreenTriangle screen, ThingDrawer things)
    {
        (_screen, _things) = (screen, things);
        // A standing thing's shadow stays while the camera comes near, so its detail can't depend on the distance.
        _nearCasters = new(_near, static () => new ViewCuller { DetailBias = float.MaxValue, LevelsCoarser = 1, LeastRadius = 0.3f });
        _farCasters = new(_far, static () => new ViewCuller { DetailBias = float.MaxValue, LevelsCoarser = 9, LeastRadius = 3f });
        _movingCasters = new(_near, static () => new ViewCuller());
    }

    public uint Texture => _map.Texture;

    public long Triangles => _nearCasters.Triangles + _farCasters.Triangles + _movingCasters.Triangles;

    /// <summary>Tells a shader where in the map the world lies.</summary>
    public void Describe(ShaderProgram program)
    {
        program.Set("NearShadows", _near.Matrix);
        program.Set("FarShadows", _far.Matrix);
        program.Set("ShadowMiddles", new Vector4(_near.Middle, _far.Middle.X, _far.Middle.Y));
        const float pixel = 1f / ShadowField.Pixels;
        program.Set("ShadowTexels", new Vector4(_near.Texel, _far.Texel, 1f - pixel, 0.5f * pixel));
    }

    /// <summary>Finds out what has to be drawn anew, and gathers it.</summary>
    public void Gather(RenderScene lists, Camera camera)
    {
        FollowChanges(lists);
        var focus = camera.Position + camera.Forward.Flat().Normalized() * Ahead;
        GatherStanding(_near, _nearCasters, focus, lists, camera);
        GatherStanding(_far, _farCasters, focus, lists, camera);
        GatherMoving(focus, lists, camera);
    }

    public void Draw()
    {
        // Wiping comes before anything is added: done last, it would also remove moving things
        // drawn this frame where old and new areas overlap.
        WipeMoving();
        _depth.Use();
        // Near patches go into both maps, or a later wipe would copy back outdated depths.
        _nearCasters.Draw(_standing, _depth, _things, clears: true);
        _nearCasters.Draw(_map, _depth, _things, clears: true);
        _farCasters.Draw(_map, _depth, _things, clears: true);
        _movingCasters.Draw(_map, _depth, _things, clears: false);
    }

    public void Dispose()
    {
        _map.Dispose();
        _standing.Dispose();
        _depth.Dispose();
        _copy.Dispose();
    }

    private void FollowChanges(RenderScene lists)
    {
        var toSun = Vector3.Normalize(lists.Daylight.SunDirection);
        var version = 0;
        foreach (var set in lists.InstanceSets)
        {
            // With versions 2 and 0 both visible the sum is 4; hiding the second gives 3, a change
            // that the plain versions would miss.
            version += set.IsVisible ? set.Version + 1 : 0;
        }

        // A sun that wanders moves its shadows in small steps, not every frame.
        if (version != _version || !(Vector3.Dot(toSun, _toSun) > SameSun))
        {
            (_version, _toSun) = (version, toSun);
            // On the first call _toSun is still zero, so the dot product is 0 and the reset
            // happens whatever the version.
            _near.Reset(toSun);
            _far.Reset(toSun);
        }
    }

    private void GatherStanding(ShadowField field, ShadowCasters casters, Vector3 focus, RenderScene lists, Camera camera)
    {
        casters.Patches.Clear();
        field.MoveTo(focus, casters.Patches);
        for (var i = 0; i < casters.Patches.Count; i++)
        {
            var sight = casters.Begin(i, camera.Position);
            sight.AddStandingThings(lists, camera.Layers, shadowsOnly: true);
            sight.Finish(_things.Instances);
        }
    }

    private void GatherMoving(Vector3 focus, RenderScene lists, Camera camera)
    {
        (_moving, _lastMoving) = (_lastMoving, _moving);
        _moving.Clear();
        var preset = lists.Quality.Preset;
        var (patches, reach) = (_movingCasters.Patches, new Vector3(preset.DynamicShadowDistance, 0f, preset.DynamicShadowDistance));
        patches.Clear();
        // The box has no height, since reach is 0 in y; it only picks the ground around the focus
        // on which moving things are drawn.
        _near.Split(_near.Under(new Bounds(focus - reach, focus + reach)), patches);
        for (var i = 0; i < patches.Count; i++)
        {
            var sight = _movingCasters.Begin(i, camera.Position);
            // Cullers are reused between frames, so the preset's current offset is set again each
            // time.
            sight.LevelsCoarser = preset.DynamicShadowLodOffset;
            sight.AddMovingThings(lists, camera.Layers, _things, shadowsOnly: true);
            sight.Finish(_things.Instances);
            foreach (var bounds in sight.MovingBounds)
            {
                // Only the part inside this patch counts: a shadow across two patches leaves one
                // rectangle in each, and one outside leaves none.
                if (patches[i].PixelsOf(_near.Under(bounds)) is { IsEmpty: false } pixels)
                {
                    _moving.Add(pixels);
                }
            }
        }
    }

    private void WipeMoving()
    {
        _copy.Use();
        _copy.SetSlot("Standing", 0);
        Rlgl.EnableTexture(_standing.Texture);
        OpenGl.OverwriteDepth(true);
        foreach (var pixels in _lastMoving)
        {
            // The viewport confines the full-screen triangle to this rectangle, so the rest of the
            // map keeps its depths.
            _map.Begin(pixels);
            _screen.Draw();
        }

        // The casters drawn next need the depth comparison back, so that the blocker nearest the
        // sun wins.
        OpenGl.OverwriteDepth(false);
        Rlgl.DisableTexture();
    }
}
