using System.Runtime.CompilerServices;
using Raylib_cs;
using Skyline.Engine.Rendering;
using Camera = Skyline.Engine.Cameras.Camera;
using Color = Skyline.Engine.Core.Numerics.Color;
using Material = Skyline.Engine.Rendering.Material;
using Mesh = Skyline.Engine.Rendering.Mesh;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Draws the world as a camera sees it.</summary>
internal sealed class WorldRenderer : IDisposable
{
    private const long FirstTriangles = 1500;

    private readonly TextureCache _pictures;
    private readonly PassTimes _times;
    private readonly ScreenTriangle _screen = new();
    private readonly ThingDrawer _things;
    private readonly Shadows _shadows;
    private readonly SurfaceShaders _shaders;
    private readonly OutlinePass _outlines = new();
    private readonly SkyPass _sky;
    private readonly HighlightPass _highlights;
    private readonly EffectRenderer _effects;
    private readonly ScreenPasses _passes;
    private readonly ViewCuller _sight = new() { Occlusion = new OcclusionCuller() };
    private readonly ConditionalWeakTable<InstanceSet, StrongBox<int>> _preloaded = [];
    private readonly Dictionary<Material, Mesh> _untried = [];
    private FrameTarget? _target;
    private FrameTarget? _pictureTarget;

    /// <summary>Either what is seen for the first time is made beside the running frames, or each frame waits for it.</summary>
    public WorldRenderer(TextureCache pictures, PassTimes times, bool waitsForThings)
    {
        (_pictures, _times) = (pictures, times);
        _things = new ThingDrawer(new AsyncAssetBuilder(waitsForThings));
        _shadows = new Shadows(_screen, _things);
        _shaders = new SurfaceShaders(pictures, _shadows);
        _sky = new SkyPass(pictures);
        _highlights = new HighlightPass(_screen);
        _effects = new EffectRenderer(pictures);
        _passes = new ScreenPasses(_screen);
    }

    /// <summary>Told when a camera's world is drawn and its distances are still in place, so that more can be put into it.</summary>
    public event Action<Camera>? WorldDrawn;

    /// <summary>Fills the window with what the camera sees.</summary>
    public void DrawToScreen(RenderScene lists, Camera camera, float scale, float time)
    {
        var size = camera.Size * (lists.Quality.ResolutionScale * scale);
        _target = FrameTarget.Fit(_target, Math.Max((int)size.X, 1), Math.Max((int)size.Y, 1));
        DrawWorld(lists, camera, _target, time, withShadows: true);
        var picture = _passes.Run(lists.PostEffects, _target, camera, time);
        _passes.Show(picture, (int)camera.Size.X, (int)camera.Size.Y);
        EndWorld();
        _things.Meshes.Tidy();
        _pictures.Tidy();
        _times.End("finish");
    }

    /// <summary>Fills the camera's own picture.</summary>
    public void DrawToPicture(RenderScene lists, Camera camera, float time)
    {
        var picture = camera.RenderTarget!;
        _pictureTarget = FrameTarget.Fit(_pictureTarget, picture.Width, picture.Height);
        DrawWorld(lists, camera, _pictureTarget, time, withShadows: false);
        _pictures.Target(picture).Begin(withDepth: false);
        _passes.Smooth(_pictureTarget, isFlipped: true);
        Rlgl.DisableFramebuffer();
        EndWorld();
        _times.End("pictures");
    }

    public void Dispose()
    {
        _target?.Dispose();
        _pictureTarget?.Dispose();
        _screen.Dispose();
        _things.Dispose();
        _shadows.Dispose();
        _shaders.Dispose();
        _outlines.Dispose();
        _sky.Dispose();
        _highlights.Dispose();
        _effects.Dispose();
        _passes.Dispose();
    }

    private static void EndWorld()
    {
        Rlgl.SetCullFace(1);
        Rlgl.DisableVertexArray();
        Rlgl.EnableColorBlend();
    }

    private static void Clear(Color color)
    {
        Rlgl.ClearColor((byte)(color.R * 255f), (byte)(color.G * 255f), (byte)(color.B * 255f), (byte)(color.A * 255f));
        Rlgl.ClearScreenBuffers();
    }

    private void DrawWorld(RenderScene lists, Camera camera, FrameTarget target, float time, bool withShadows)
    {
        Gather(lists, camera, withShadows);
        _times.End("gather");

        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        // The world is left-handed: what the library takes for front is back.
        Rlgl.SetCullFace(0);
        Rlgl.DisableColorBlend();
        if (withShadows)
        {
            _shadows.Draw();
            _times.End("shadows", _times.IsOn ? _shadows.Triangles : 0);
        }

        target.Begin();
        _shaders.Begin(lists.Daylight, camera, time, target.Height);
        TryNewMaterials();
        Clear(camera.Background ?? Color.Black);
        DrawSolid();
        _times.End("solid", _times.IsOn ? _sight.Triangles : 0);
        if (lists.Quality.HasOutlines)
        {
            _outlines.Draw(_sight.Batches, _shaders, _things);
        }

        _times.End("outlines");
        if (camera.Background is null)
        {
            _sky.Draw(lists.Daylight.Clouds, _shaders, _things);
            _times.End("sky");
        }

        DrawSeeThrough();
        _highlights.Draw(_sight.Batches, _shaders, _things, target);
        _effects.Draw(camera.View * camera.Projection);
        WorldDrawn?.Invoke(camera);
        Rlgl.DisableDepthTest();
        _times.End("effects");
    }

    private void Gather(RenderScene lists, Camera camera, bool withShadows)
    {
        Preload(lists);
        _things.Begin();
        _sight.Begin(camera.View * camera.Projection, camera.Position);
        _sight.DetailBias = MathF.Max(lists.Quality.LodBias, 0.1f);
        _sight.FindHouses(lists, camera);
        _sight.AddStandingThings(lists, camera.Layers, shadowsOnly: false);
        _sight.AddMovingThings(lists, camera.Layers, _things, shadowsOnly: false);
        _sight.Finish(_things.Instances);
        if (withShadows)
        {
            _shadows.Gather(lists, camera);
        }

        _effects.Gather(lists, camera);
        _things.Upload();
    }

    /// <summary>Hands over all that a new set can show at once, so that no flight through it stumbles over a first sight.</summary>
    private void Preload(RenderScene lists)
    {
        foreach (var set in lists.InstanceSets)
        {
            var version = _preloaded.GetValue(set, static _ => new StrongBox<int>(-1));
            if (version.Value == set.Version)
            {
                continue;
            }

            version.Value = set.Version;
            foreach (var batch in set.Batches)
            {
                for (var level = 0; level < batch.Lods.Count; level++)
                {
                    _ = _things.Meshes[batch.Lods[level]];
                }

                if (set.IsVisible)
                {
                    _untried.TryAdd(batch.Material, batch.Lods[batch.Lods.Count - 1]);
                }
            }
        }
    }

    /// <summary>Hands over their pictures and has the driver finish their shaders; what is drawn for that is wiped at once.</summary>
    private void TryNewMaterials()
    {
        foreach (var (material, mesh) in _untried)
        {
            _shaders.Wear(material, null);
            _things.Draw(mesh);
        }

        _untried.Clear();
    }

    /// <summary>
    /// Software drawing places triangles on this thread and paints them on the others, but begins to paint only when told to: it is
    /// told early, and then ever more seldom, so that both go on side by side.
    /// </summary>
    private void DrawSolid()
    {
        var (triangles, nextStart) = (0L, FirstTriangles);
        foreach (var batch in _sight.Batches)
        {
            if (batch.Material.IsTransparent)
            {
                continue;
            }

            Draw(batch);
            triangles += batch.Triangles;
            if (triangles > nextStart)
            {
                OpenGl.Flush();
                nextStart = triangles * 2;
            }
        }
    }

    private void Draw(DrawBatch batch)
    {
        _shaders.Wear(batch.Material, batch.Own);
        _things.Draw(batch);
    }

    private void DrawSeeThrough()
    {
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        foreach (var batch in _sight.Batches)
        {
            if (batch.Material.IsTransparent)
            {
                Draw(batch);
            }
        }

        foreach (var batch in _sight.Batches)
        {
            if (batch.Renderer is { Overlays: var overlays })
            {
                foreach (var material in overlays)
                {
                    _shaders.Wear(material, null);
                    _things.Draw(batch);
                }
            }
        }

        Rlgl.DisableColorBlend();
    }
}
