using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Camera = Skyline.Engine.Cameras.Camera;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>
/// The sun's shadows. What stands is drawn once, into a fine map near the camera and a coarse one of the whole quarter;
/// both stay until the camera has gone far. What moves is added to a copy of the fine map every frame.
/// </summary>
internal sealed class Shadows(ScreenTriangle screen, ThingDrawer things) : IDisposable
{
    /// <summary>How far from the middle of the fine map things use it.</summary>
    public const float NearReach = 66f;

    private const float NearWidth = 88f;
    private const int NearPixels = 3072;
    private const float MovingReach = 32f;
    private const float Ahead = 26f;
    private const float NearDrift = 20f;
    private const float FarDrift = 300f;

    /// <summary>The cosine of half a degree.</summary>
    private const float SameSun = 0.99996f;

    private readonly ShadowMap _standing = new(NearWidth, NearPixels);
    private readonly ShaderProgram _depth = new("world.vert", "depth.frag", "DEPTH");
    private readonly ShaderProgram _copy = new("screen.vert", "copydepth.frag");
    private readonly Sight _nearSight = new() { LevelsCoarser = 1, LeastRadius = 0.3f };
    private readonly Sight _farSight = new() { LevelsCoarser = 9, LeastRadius = 6f };
    private readonly Sight _movingSight = new() { LevelsCoarser = 1 };
    private Vector3 _farCenter = new(float.NaN);
    private Vector3 _toSun;
    private int _version;
    private bool _isNearStale;
    private bool _isFarStale;
    private Vector2 _moving;
    private Vector2 _lastMoving = new(float.NaN);

    /// <summary>The fine map, with what moves.</summary>
    public ShadowMap Near { get; } = new(NearWidth, NearPixels);

    /// <summary>The coarse map of what stands.</summary>
    public ShadowMap Far { get; } = new(900f, 2048);

    /// <summary>The middle of the fine map.</summary>
    public Vector3 Center { get; private set; } = new(float.NaN);

    public long Triangles => _nearSight.Triangles + _farSight.Triangles + _movingSight.Triangles;

    /// <summary>Finds out what has to be drawn anew, and gathers it.</summary>
    public void Gather(DrawLists lists, Camera camera)
    {
        var toSun = Vector3.Normalize(lists.Daylight.SunDirection);
        var version = 0;
        foreach (var set in lists.InstanceSets)
        {
            version += set.IsVisible ? set.Version + 1 : 0;
        }

        // A sun that wanders moves its shadows in small steps, not every frame.
        var isChanged = version != _version || !(Vector3.Dot(toSun, _toSun) > SameSun);
        (_version, _toSun) = (version, isChanged ? toSun : _toSun);

        var focus = camera.Position + camera.Forward.Flat().Normalized() * Ahead;
        _isNearStale = isChanged || !(Vector3.Distance(focus, Center) < NearDrift);
        _isFarStale = isChanged || !(Vector3.Distance(focus, _farCenter) < FarDrift);
        if (_isNearStale)
        {
            Center = focus;
            Near.LookAt(focus, _toSun);
            _standing.LookAt(focus, _toSun);
        }

        if (_isFarStale)
        {
            _farCenter = focus;
            Far.LookAt(focus, _toSun);
        }

        GatherStanding(_nearSight, _standing, lists, camera, _isNearStale);
        GatherStanding(_farSight, Far, lists, camera, _isFarStale);

        _moving = Near.ToPixels(focus);
        _movingSight.Begin(ShadowMap.See(focus, _toSun, MovingReach), camera.Position);
        _movingSight.AddMovingThings(lists, camera.Layers, things, shadowsOnly: true);
        _movingSight.Finish(things.Instances);
    }

    public void Draw()
    {
        if (_isFarStale)
        {
            Redraw(Far, _farSight);
        }

        if (_isNearStale)
        {
            Redraw(_standing, _nearSight);
        }

        Near.Begin();
        CopyStanding();
        _depth.Use();
        _depth.Set("ViewProjection", Near.ViewProjection);
        things.Draw(_movingSight.Batches);
    }

    public void Dispose()
    {
        _standing.Dispose();
        Near.Dispose();
        Far.Dispose();
        _depth.Dispose();
        _copy.Dispose();
    }

    private void GatherStanding(Sight sight, ShadowMap map, DrawLists lists, Camera camera, bool isStale)
    {
        sight.Begin(map.ViewProjection, camera.Position);
        if (isStale)
        {
            sight.AddStandingThings(lists, camera.Layers, shadowsOnly: true);
            sight.Finish(things.Instances);
        }
    }

    private void Redraw(ShadowMap map, Sight sight)
    {
        map.Begin();
        Rlgl.ClearScreenBuffers();
        _depth.Use();
        _depth.Set("ViewProjection", map.ViewProjection);
        things.Draw(sight.Batches);
    }

    /// <summary>Only where something can have moved: the rest still holds from the last full copy.</summary>
    private void CopyStanding()
    {
        // The margin wipes the shadows of the frame before too.
        const float pixels = NearPixels / (2f * NearWidth), margin = 4f;
        var isSteady = Vector2.Distance(_moving, _lastMoving) < margin * pixels;
        _lastMoving = _moving;
        if (!_isNearStale && isSteady)
        {
            Rlgl.EnableScissorTest();
            const float half = (MovingReach + margin) * pixels;
            Rlgl.Scissor((int)(_moving.X - half), (int)(_moving.Y - half), (int)(half * 2f), (int)(half * 2f));
        }

        Rlgl.ClearScreenBuffers();
        _copy.Use();
        _copy.SetSlot("Standing", 0);
        Rlgl.EnableTexture(_standing.Texture);
        screen.Draw();
        Rlgl.DisableScissorTest();
    }
}
