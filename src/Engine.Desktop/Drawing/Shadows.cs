using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Camera = Skyline.Engine.Cameras.Camera;
using Mesh = Skyline.Engine.Drawing.Mesh;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>
/// The sun's shadows. What stands is drawn once, into a fine map near the camera and a coarse one of the whole quarter;
/// both stay until the camera has gone far. What moves is added to a copy of the fine map every frame.
/// </summary>
internal sealed class Shadows(ScreenTriangle screen) : IDisposable
{
    /// <summary>How far from the middle of the fine map things use it.</summary>
    public const float NearReach = 66f;

    private const float NearWidth = 88f;
    private const float MovingReach = 38f;
    private const float Ahead = 26f;
    private const float NearDrift = 20f;
    private const float FarDrift = 300f;

    private readonly ShadowMap _standing = new(NearWidth);
    private readonly ShaderProgram _depth = new("world.vert", "depth.frag", "DEPTH");
    private readonly ShaderProgram _copy = new("screen.vert", "copydepth.frag");
    private readonly Sight _nearSight = new();
    private readonly Sight _farSight = new();
    private readonly Sight _movingSight = new();
    private Vector3 _farCenter = new(float.NaN);
    private Vector3 _toSun;
    private int _version;
    private bool _isNearStale;
    private bool _isFarStale;
    private Vector2 _moving;
    private Vector2 _lastMoving = new(float.NaN);

    /// <summary>The fine map, with what moves.</summary>
    public ShadowMap Near { get; } = new(NearWidth);

    /// <summary>The coarse map of what stands.</summary>
    public ShadowMap Far { get; } = new(900f);

    /// <summary>The middle of the fine map.</summary>
    public Vector3 Center { get; private set; } = new(float.NaN);

    public long Triangles => _nearSight.Triangles + _farSight.Triangles + _movingSight.Triangles;

    /// <summary>Finds out what has to be drawn anew, and gathers it.</summary>
    public void Gather(DrawLists lists, Camera camera, StreamBuffer<GpuInstance> instances, BodyBender bodies)
    {
        var toSun = Vector3.Normalize(lists.Daylight.SunDirection);
        var version = 0;
        foreach (var set in lists.InstanceSets)
        {
            version += set.IsVisible ? set.Version + 1 : 0;
        }

        var isChanged = version != _version || toSun != _toSun;
        (_version, _toSun) = (version, toSun);

        var focus = camera.Position + camera.Forward.Flat().Normalized() * Ahead;
        _isNearStale = isChanged || !(Vector3.Distance(focus, Center) < NearDrift);
        _isFarStale = isChanged || !(Vector3.Distance(focus, _farCenter) < FarDrift);
        if (_isNearStale)
        {
            Center = focus;
            Near.LookAt(focus, toSun);
            _standing.LookAt(focus, toSun);
        }

        if (_isFarStale)
        {
            _farCenter = focus;
            Far.LookAt(focus, toSun);
        }

        GatherStanding(_nearSight, _standing, lists, camera, instances, _isNearStale);
        GatherStanding(_farSight, Far, lists, camera, instances, _isFarStale);

        _moving = Near.ToPixels(focus);
        _movingSight.Begin(ShadowMap.See(focus, toSun, MovingReach), camera.Position);
        _movingSight.AddMovingThings(lists, camera.Layers, bodies, shadowsOnly: true);
        _movingSight.Finish(instances);
    }

    public void Draw(CardCopies<Mesh, GpuMesh> meshes, StreamBuffer<GpuInstance> instances, BodyBender bodies)
    {
        if (_isFarStale)
        {
            Redraw(Far, _farSight, meshes, instances, bodies);
        }

        if (_isNearStale)
        {
            Redraw(_standing, _nearSight, meshes, instances, bodies);
        }

        Near.Begin();
        CopyStanding();
        _depth.Use();
        _depth.Set("ViewProjection", Near.ViewProjection);
        _movingSight.DrawPlain(meshes, instances, bodies);
    }

    public void Dispose()
    {
        _standing.Dispose();
        Near.Dispose();
        Far.Dispose();
        _depth.Dispose();
        _copy.Dispose();
    }

    private static void GatherStanding(
        Sight sight, ShadowMap map, DrawLists lists, Camera camera, StreamBuffer<GpuInstance> instances, bool isStale)
    {
        sight.Begin(map.ViewProjection, camera.Position);
        if (isStale)
        {
            sight.AddStandingThings(lists, shadowsOnly: true);
            sight.Finish(instances);
        }
    }

    private void Redraw(ShadowMap map, Sight sight, CardCopies<Mesh, GpuMesh> meshes, StreamBuffer<GpuInstance> instances, BodyBender bodies)
    {
        map.Begin();
        Rlgl.ClearScreenBuffers();
        _depth.Use();
        _depth.Set("ViewProjection", map.ViewProjection);
        sight.DrawPlain(meshes, instances, bodies);
    }

    /// <summary>Only where something can have moved: the rest still holds from the last full copy.</summary>
    private void CopyStanding()
    {
        // The margin wipes the shadows of the frame before too.
        const float pixels = ShadowMap.Pixels / (2f * NearWidth), margin = 4f;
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
