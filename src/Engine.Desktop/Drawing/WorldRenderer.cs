using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Drawing;
using Camera = Skyline.Engine.Cameras.Camera;
using Color = Skyline.Engine.Numerics.Color;
using Material = Skyline.Engine.Drawing.Material;
using Mesh = Skyline.Engine.Drawing.Mesh;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>Draws the world as a camera sees it.</summary>
internal sealed class WorldRenderer : IDisposable
{
    private const int PictureSlot = 0;
    private const int NearShadowSlot = 1;
    private const int FarShadowSlot = 2;

    /// <summary>Beyond this many metres an outline would only blur a thing.</summary>
    private const float OutlineReach = 32f;

    private static readonly Vector4 Ink = new(0.07f, 0.06f, 0.11f, 1f);

    private readonly PictureStore _pictures;
    private readonly PassTimes _times;
    private readonly MeshStore _meshes = new();
    private readonly ScreenTriangle _screen = new();
    private readonly Shadows _shadows;
    private readonly StreamBuffer<GpuInstance> _instances = new();
    private readonly BodyBender _bender = new();
    private readonly Sight _sight = new();
    private readonly Dictionary<(Surface, bool HasPicture), ShaderProgram> _surfaces = [];
    private readonly HashSet<ShaderProgram> _prepared = [];
    private readonly EffectRenderer _effects;
    private readonly ShaderProgram _outline = new("outline.vert", "outline.frag");
    private readonly ShaderProgram _sky = new("sky.vert", "sky.frag");
    private readonly ShaderProgram _finish = new("screen.vert", "finish.frag");
    private readonly Mesh _dome = new MeshBuilder().Ball(Vector3.Zero, new Vector3(100f), 12, 24).Build("Sky");
    private FrameTarget? _target;
    private Daylight _daylight = null!;
    private Camera _camera = null!;

    public WorldRenderer(PictureStore pictures, PassTimes times)
    {
        (_pictures, _times) = (pictures, times);
        _shadows = new Shadows(_screen);
        _effects = new EffectRenderer(pictures);
    }

    public void Draw(DrawLists lists, Camera camera)
    {
        (_daylight, _camera) = (lists.Daylight, camera);
        Gather(lists);
        _times.End("gather");

        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        // The world is left-handed: what the library takes for front is back.
        Rlgl.SetCullFace(0);
        Rlgl.DisableColorBlend();
        _shadows.Draw(_meshes, _instances, _bender);
        _times.End("shadows", _shadows.Triangles);

        var target = Target((int)camera.Size.X, (int)camera.Size.Y);
        target.Begin();
        Rlgl.ClearScreenBuffers();
        DrawSolid();
        _times.End("solid", _sight.Triangles);
        DrawOutlines();
        _times.End("outlines");
        DrawSky();
        _times.End("sky");
        _effects.Draw(camera.View * camera.Projection);
        _times.End("effects");

        Rlgl.SetCullFace(1);
        Rlgl.DisableDepthTest();
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, target.Width, target.Height);
        Finish(target);
        Rlgl.DisableVertexArray();
        Rlgl.EnableColorBlend();
        _times.End("finish");
    }

    public void Dispose()
    {
        _target?.Dispose();
        _meshes.Dispose();
        _screen.Dispose();
        _shadows.Dispose();
        _instances.Dispose();
        _bender.Dispose();
        _effects.Dispose();
        foreach (var program in _surfaces.Values.Append(_outline).Append(_sky).Append(_finish))
        {
            program.Dispose();
        }
    }

    private void Gather(DrawLists lists)
    {
        _prepared.Clear();
        _instances.Clear();
        _instances.Take(1)[0] = GpuInstance.Plain;
        _bender.BeginFrame();
        _sight.Begin(_camera.View * _camera.Projection, _camera.Position, _shadows.Center, Shadows.NearReach);
        _sight.AddStandingThings(lists, shadowsOnly: false);
        _sight.AddMovingThings(lists, _camera.Layers, _bender, shadowsOnly: false);
        _sight.Finish(_instances);
        _shadows.Gather(lists, _camera, _instances, _bender);
        _effects.Gather(lists, _camera);
        _instances.Upload();
        _bender.Points.Upload();
    }

    private FrameTarget Target(int width, int height)
    {
        if (_target is null || _target.Width != width || _target.Height != height)
        {
            _target?.Dispose();
            _target = new FrameTarget(width, height);
        }

        return _target;
    }

    private void DrawSolid()
    {
        Rlgl.ActiveTextureSlot(NearShadowSlot);
        Rlgl.EnableTexture(_shadows.Near.Texture);
        Rlgl.ActiveTextureSlot(FarShadowSlot);
        Rlgl.EnableTexture(_shadows.Far.Texture);
        Rlgl.ActiveTextureSlot(PictureSlot);
        foreach (var (renderer, body, _) in _sight.Bodies)
        {
            Wear(renderer.Material, renderer.HasValues ? renderer.Values : null, isFar: false);
            _meshes[body.Mesh].DrawBent(_bender.Points, body.FirstPoint, _instances);
        }

        foreach (var batch in _sight.Batches)
        {
            Wear(batch.Material, batch.Own, batch.IsFar);
            _meshes[batch.Mesh].Draw(_instances, batch.First, batch.Count);
        }
    }

    private void DrawOutlines()
    {
        Prepare(_outline);
        _outline.Set("Ink", Ink);
        Rlgl.SetCullFace(1);
        foreach (var (renderer, body, distance) in _sight.Bodies)
        {
            if (renderer.Outline > 0f && distance < OutlineReach)
            {
                _outline.Set("Thickness", renderer.Outline);
                _meshes[body.Mesh].DrawBent(_bender.Points, body.FirstPoint, _instances);
            }
        }

        foreach (var batch in _sight.Batches)
        {
            if (batch.Outline > 0f && batch.Nearest < OutlineReach)
            {
                _outline.Set("Thickness", batch.Outline);
                _meshes[batch.Mesh].Draw(_instances, batch.First, batch.Count);
            }
        }

        Rlgl.SetCullFace(0);
    }

    private void DrawSky()
    {
        Prepare(_sky);
        Rlgl.DisableBackfaceCulling();
        _meshes[_dome].Draw(_instances, GpuInstance.PlainPlace, 1);
        Rlgl.EnableBackfaceCulling();
    }

    private void Finish(FrameTarget target)
    {
        _finish.Use();
        _finish.SetSlot("Picture", PictureSlot);
        _finish.Set("Pixel", new Vector4(1f / target.Width, 1f / target.Height, target.Width, target.Height));
        Rlgl.EnableTexture(target.Color);
        _screen.Draw();
    }

    /// <summary>Makes a material's shader ready for the next thing.</summary>
    private void Wear(Material material, MaterialValues? own, bool isFar)
    {
        var picture = own?.GetPicture("Picture") ?? material.Values.GetPicture("Picture");
        var surface = Surface(material.Surface, picture is not null);
        Prepare(surface);
        surface.SetMaterial(material, own);
        surface.SetSlot("ShadowMap", isFar ? FarShadowSlot : NearShadowSlot);
        var map = isFar ? _shadows.Far : _shadows.Near;
        surface.Set("ShadowMatrix", map.Matrix);
        surface.Set("ShadowTexel", map.Texel);
        if (picture is not null)
        {
            Rlgl.EnableTexture(_pictures[picture]);
        }
    }

    private ShaderProgram Surface(Surface surface, bool hasPicture)
    {
        if (!_surfaces.TryGetValue((surface, hasPicture), out var program))
        {
            string[] switches = surface switch
            {
                Engine.Drawing.Surface.Facade => ["FLAT", "FACADE"],
                Engine.Drawing.Surface.Matte => ["FLAT"],
                _ => [],
            };
            program = new ShaderProgram(
                "world.vert", $"{surface.ToString().ToLowerInvariant()}.frag", hasPicture ? [.. switches, "PICTURE"] : switches);
            _surfaces.Add((surface, hasPicture), program);
        }

        return program;
    }

    /// <summary>Takes a shader into use; the first time in a frame it learns of camera and light.</summary>
    private void Prepare(ShaderProgram program)
    {
        program.Use();
        if (!_prepared.Add(program))
        {
            return;
        }

        program.Set("ViewProjection", _camera.View * _camera.Projection);
        program.Set("Eye", new Vector4(_camera.Position, 1f));
        program.Set("ToSun", new Vector4(Vector3.Normalize(_daylight.SunDirection), 0f));
        program.Set("SunLight", Vector(_daylight.SunColor));
        program.Set("SkyLight", Vector(_daylight.SkyLight));
        program.Set("GroundLight", Vector(_daylight.GroundLight));
        program.Set("Zenith", Vector(_daylight.Zenith));
        program.Set("Horizon", Vector(_daylight.Horizon));
        program.Set("SunnyHorizon", Vector(_daylight.SunnyHorizon));
        // The shader squares what is lost, so the share at 1,000 m is given by its root.
        program.Set("Air", -MathF.Log2(1f - MathF.Sqrt(_daylight.Haze)) / 1000f);
        program.SetSlot("Picture", PictureSlot);

        static Vector4 Vector(Color color) => new(color.R, color.G, color.B, color.A);
    }
}
