using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Cameras;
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
    private const int ShadowSlot = 1;

    private readonly MeshStore _meshes = new();
    private readonly PictureStore _pictures;
    private readonly ShadowMap _shadows = new();
    private readonly StreamBuffer<GpuInstance> _instances = new();
    private readonly Sight _seen = new();
    private readonly Sight _shading = new();
    private readonly Dictionary<(Surface, bool HasPicture), ShaderProgram> _surfaces = [];
    private readonly ShaderProgram _depth = new("world.vert", "depth.frag");
    private readonly ShaderProgram _finish = new("screen.vert", "finish.frag");
    private readonly uint _screen = Rlgl.LoadVertexArray();
    private FrameTarget? _target;
    private readonly ShaderProgram _sky = new("sky.vert", "sky.frag");
    private readonly Mesh _dome = new MeshBuilder().Ball(Vector3.Zero, new Vector3(100f), 12, 24).Build("Sky");

    private readonly PassTimes _times;

    public WorldRenderer(PictureStore pictures, PassTimes times) => (_pictures, _times) = (pictures, times);

    public void Draw(DrawLists lists, Camera camera)
    {
        _instances.Clear();
        var viewProjection = camera.View * camera.Projection;
        _seen.Begin(viewProjection, camera.Position);
        _seen.AddStandingThings(lists, shadowsOnly: false);
        _seen.AddMovingThings(lists, camera.Layers, shadowsOnly: false);
        _seen.Finish(_instances);

        _shadows.LookAt(camera.Position + camera.Forward * 60f, lists.Daylight.SunDirection);
        _shading.Begin(_shadows.View.View * _shadows.View.Projection, camera.Position);
        _shading.AddStandingThings(lists, shadowsOnly: true);
        _shading.AddMovingThings(lists, camera.Layers, shadowsOnly: true);
        _shading.Finish(_instances);
        _instances.Take(1)[0] = GpuInstance.Plain;
        _instances.Upload();
        _times.End("gather");

        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(0);
        Rlgl.DisableColorBlend();
        DrawShadows();
        _times.End("shadows", _shading.Batches.Sum(b => (long)b.Count * b.Mesh.Indices.Length / 3));
        var (width, height) = ((int)camera.Size.X, (int)camera.Size.Y);
        if (_target is null || _target.Width != width || _target.Height != height)
        {
            _target?.Dispose();
            _target = new FrameTarget(width, height);
        }

        _target.Begin();
        Rlgl.ClearScreenBuffers();
        _times.End("clear");
        DrawSolid(lists.Daylight, camera, viewProjection);
        _times.End("solid", _seen.Batches.Sum(b => (long)b.Count * b.Mesh.Indices.Length / 3));
        DrawSky(lists.Daylight, camera, viewProjection);
        _times.End("sky");
        Rlgl.SetCullFace(1);
        Rlgl.DisableDepthTest();
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, width, height);
        _finish.Use();
        _finish.SetSlot("Picture", PictureSlot);
        _finish.Set("Pixel", new Vector4(1f / width, 1f / height, width, height));
        Rlgl.EnableTexture(_target.Color);
        Rlgl.EnableVertexArray(_screen);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
        Rlgl.EnableColorBlend();
        _times.End("finish");
    }

    public void Dispose()
    {
        _meshes.Dispose();
        _shadows.Dispose();
        _instances.Dispose();
        _depth.Dispose();
        _sky.Dispose();
        foreach (var surface in _surfaces.Values)
        {
            surface.Dispose();
        }
    }

    private void DrawShadows()
    {
        _shadows.Begin();
        _depth.Use();
        _depth.Set("ViewProjection", _shadows.View.View * _shadows.View.Projection);
        foreach (var batch in _shading.Batches)
        {
            _meshes[batch.Mesh].Draw(_instances, batch.First, batch.Count);
        }
    }

    private void DrawSolid(Daylight daylight, Camera camera, in Matrix4x4 viewProjection)
    {
        Rlgl.ActiveTextureSlot(ShadowSlot);
        Rlgl.EnableTexture(_shadows.Texture);
        Rlgl.ActiveTextureSlot(PictureSlot);
        foreach (var batch in _seen.Batches)
        {
            var picture = batch.Own?.GetPicture("Picture") ?? batch.Material.Values.GetPicture("Picture");
            var surface = Surface(batch.Material, picture is not null);
            surface.Use();
            SetFrame(surface, daylight, camera, viewProjection);
            surface.SetMaterial(batch.Material, batch.Own);
            if (picture is not null)
            {
                Rlgl.EnableTexture(_pictures[picture]);
            }

            _meshes[batch.Mesh].Draw(_instances, batch.First, batch.Count);
        }
    }

    private void DrawSky(Daylight daylight, Camera camera, in Matrix4x4 viewProjection)
    {
        _sky.Use();
        SetFrame(_sky, daylight, camera, viewProjection);
        Rlgl.DisableBackfaceCulling();
        _meshes[_dome].Draw(_instances, _instances.Count - 1, 1);
        Rlgl.EnableBackfaceCulling();
    }

    private ShaderProgram Surface(Material material, bool hasPicture)
    {
        if (!_surfaces.TryGetValue((material.Surface, hasPicture), out var program))
        {
            string[] switches = material.Surface switch
            {
                Engine.Drawing.Surface.Facade => ["FLAT", "FACADE"],
                Engine.Drawing.Surface.Matte => ["FLAT"],
                _ => [],
            };
            if (hasPicture)
            {
                switches = [.. switches, "PICTURE"];
            }

            program = new ShaderProgram("world.vert", $"{material.Surface.ToString().ToLowerInvariant()}.frag", switches);
            _surfaces.Add((material.Surface, hasPicture), program);
        }

        return program;
    }

    private void SetFrame(ShaderProgram program, Daylight daylight, Camera camera, in Matrix4x4 viewProjection)
    {
        program.Set("ViewProjection", viewProjection);
        program.Set("Eye", new Vector4(camera.Position, 1f));
        program.Set("ToSun", new Vector4(Vector3.Normalize(daylight.SunDirection), 0f));
        program.Set("SunLight", Vector(daylight.SunColor));
        program.Set("SkyLight", Vector(daylight.SkyLight));
        program.Set("GroundLight", Vector(daylight.GroundLight));
        program.Set("Zenith", Vector(daylight.Zenith));
        program.Set("Horizon", Vector(daylight.Horizon));
        program.Set("SunnyHorizon", Vector(daylight.SunnyHorizon));
        // The shader squares what is lost, so the share at 1,000 m is given by its root.
        program.Set("Air", -MathF.Log2(1f - MathF.Sqrt(daylight.Haze)) / 1000f);
        program.Set("ShadowMatrix", _shadows.Matrix);
        program.SetSlot("ShadowMap", ShadowSlot);
        program.SetSlot("Picture", PictureSlot);

        static Vector4 Vector(Color color) => new(color.R, color.G, color.B, color.A);
    }
}
