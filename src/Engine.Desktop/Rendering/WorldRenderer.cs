using System.Runtime.CompilerServices;
using Raylib_cs;
using Skyline.Engine.Core.Time;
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

    /// <summary>Seconds after which a picture that is no longer drawn gives its working memory back.</summary>
    private const double LongestRest = 5d;

    private readonly TextureCache _textures;
    private readonly PassTimes _times;
    private readonly ScreenTriangle _screen = new();
    private readonly FrameGeometry _geometry;
    private readonly ShadowRenderer _shadows;
    private readonly WorldShaders _shaders;
    private readonly OutlinePass _outlines = new();
    private readonly CoverPass _covers;
    private readonly SkyPass _sky;
    private readonly HighlightPass _highlights;
    private readonly EffectRenderer _effects;
    private readonly PostProcessor _passes;
    private readonly ViewCuller _culler = new() { Occlusion = new OcclusionCuller() };
    private readonly ConditionalWeakTable<InstanceSet, StrongBox<int>> _preloaded = [];
    private readonly Dictionary<Material, Mesh> _coldMaterials = [];
    private readonly GpuResourceCache<Texture, RenderTarget> _textureTargets;
    private RenderTarget? _target;

    /// <summary>Assets seen for the first time are either generated in the background or waited for.</summary>
    public WorldRenderer(TextureCache textures, PassTimes times, Clock clock, bool waitsForAssets)
    {
        _textures = textures;
        _times = times;
        _textureTargets = new(static texture => new RenderTarget(texture.Width, texture.Height), clock, LongestRest);
        _geometry = new FrameGeometry(new AsyncAssetBuilder(waitsForAssets));
        _shadows = new ShadowRenderer(_screen, _geometry);
        _shaders = new WorldShaders(textures, _shadows);
        _covers = new CoverPass(_outlines);
        _sky = new SkyPass(textures);
        _highlights = new HighlightPass(_screen);
        _effects = new EffectRenderer(textures);
        _passes = new PostProcessor(_screen);
    }

    /// <summary>Raised after a camera's world is rendered, while its depth buffer is still bound.</summary>
    public event Action<Camera>? WorldDrawn;

    /// <summary>Renders the camera's view into the window.</summary>
    public void DrawToScreen(RenderScene lists, Camera camera, float scale, float time)
    {
        var size = camera.Size * (lists.Quality.ResolutionScale * scale);
        _target = RenderTarget.EnsureSize(_target, Math.Max((int)size.X, 1), Math.Max((int)size.Y, 1));
        DrawWorld(lists, camera, _target, time, withShadows: true);
        var texture = _passes.Run(lists.PostEffects, _target, camera, time);
        _passes.Present(texture, (int)camera.Size.X, (int)camera.Size.Y);
        EndWorld();
        _times.End("finish");
    }

    /// <summary>Renders into the camera's target texture.</summary>
    public void DrawToTexture(RenderScene lists, Camera camera, float time)
    {
        var texture = camera.RenderTarget!;
        var target = _textureTargets[texture];
        DrawWorld(lists, camera, target, time, withShadows: false);
        _textures.Target(texture).Bind(withDepth: false);
        _passes.AntiAlias(target, isFlipped: true);
        Rlgl.DisableFramebuffer();
        EndWorld();
        _times.End("textures");
    }

    /// <summary>Frees the GPU copies of collected assets.</summary>
    public void ReleaseUnused()
    {
        _geometry.Meshes.ReleaseUnused();
        _textures.ReleaseUnused();
        _textureTargets.ReleaseUnused();
    }

    public void Dispose()
    {
        _target?.Dispose();
        _textureTargets.Dispose();
        _screen.Dispose();
        _geometry.Dispose();
        _shadows.Dispose();
        _shaders.Dispose();
        _outlines.Dispose();
        _covers.Dispose();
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

    private void DrawWorld(RenderScene lists, Camera camera, RenderTarget target, float time, bool withShadows)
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

        OpenGl.ReverseDepth(true);
        target.Bind();
        _shaders.Begin(lists.Daylight, camera, time, target.Height);
        WarmUpMaterials();
        Clear(camera.Background ?? Color.Black);
        DrawOpaque();
        _times.End("solid", _times.IsOn ? _culler.Triangles : 0);
        if (lists.Quality.HasOutlines)
        {
            _outlines.Draw(_culler.Solids, _shaders, _geometry);
        }

        _times.End("outlines");
        if (camera.Background is null)
        {
            _sky.Draw(lists.Daylight.Clouds, _shaders, _geometry);
            _times.End("sky");
        }

        _covers.Draw(_culler.Covers, _shaders, _geometry, lists.Quality.HasOutlines);
        _times.End("covers");
        DrawTransparent();
        _highlights.Draw(_culler.Batches, _shaders, _geometry, target, camera);
        _effects.Draw(camera.View * camera.Projection);
        WorldDrawn?.Invoke(camera);

        // What follows replaces the last frame's picture, whatever the alpha.
        Rlgl.DisableColorBlend();
        Rlgl.DisableDepthTest();
        OpenGl.ReverseDepth(false);
        _times.End("effects");
    }

    private void Gather(RenderScene lists, Camera camera, bool withShadows)
    {
        Preload(lists);
        _geometry.Begin();
        _culler.Begin(camera.View * camera.Projection, camera.Position);
        _culler.FinestLod = lists.Quality.FinestLod;
        _culler.SightLine = camera.Subject is { } subject ? new SightLine(camera.Position, subject) : null;
        _culler.LodBias = MathF.Max(lists.Quality.LodBias, 0.1f);
        _culler.FindOccluders(lists, camera);
        _culler.AddStatic(lists, camera.Layers, shadowsOnly: false);
        _culler.AddDynamic(lists, camera.Layers, _geometry, shadowsOnly: false);
        _culler.Finish(_geometry.Instances);
        if (withShadows)
        {
            _shadows.Gather(lists, camera);
        }

        _effects.Gather(lists, camera);
        _geometry.Upload();
    }

    /// <summary>Uploads all meshes of a new instance set at once, so that flying through it never stalls.</summary>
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
                    _ = _geometry.Meshes[batch.Lods[level]];
                }

                if (set.IsVisible)
                {
                    _coldMaterials.TryAdd(batch.Material, batch.Lods[batch.Lods.Count - 1]);
                }
            }
        }
    }

    /// <summary>Uploads their textures and warms up their shaders with a draw that is cleared at once.</summary>
    private void WarmUpMaterials()
    {
        foreach (var (material, mesh) in _coldMaterials)
        {
            _shaders.Apply(material, null);
            _geometry.Draw(mesh);
        }

        _coldMaterials.Clear();
    }

    /// <summary>
    /// Software rendering sets up triangles on this thread and rasterises on the others, but only after a flush: flush early, then ever
    /// less often, and once more before the people and outlines that follow, so that both run in parallel.
    /// </summary>
    private void DrawOpaque()
    {
        var (triangles, nextStart) = (0L, FirstTriangles);
        foreach (var batch in _culler.Solids)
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

        OpenGl.Flush();
    }

    private void Draw(DrawBatch batch)
    {
        _shaders.Apply(batch.Material, batch.Overrides);
        _geometry.Draw(batch);
    }

    private void DrawTransparent()
    {
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        foreach (var batch in _culler.Batches)
        {
            if (batch.Material is { IsTransparent: true, Shader: var shader })
            {
                // Pools of light overlap at one height, where depth would cut them off at each other's edges.
                if (shader == ShaderKind.Glow)
                {
                    Rlgl.DisableDepthMask();
                }

                Draw(batch);
                Rlgl.EnableDepthMask();
            }
        }

        foreach (var batch in _culler.Batches)
        {
            if (batch.Renderer is { Overlays: var overlays })
            {
                foreach (var material in overlays)
                {
                    _shaders.Apply(material, null);
                    _geometry.Draw(batch);
                }
            }
        }

        Rlgl.DisableColorBlend();
    }
}
