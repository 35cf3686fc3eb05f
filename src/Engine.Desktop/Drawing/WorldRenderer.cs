/*
 * Draws one camera's view, either into the window or into a picture. Both ways run through
 * DrawWorld, which first gathers and uploads everything and then draws shadows, solid things,
 * outlines, sky, transparent things, highlights and effects in that order. The stores, the
 * instance buffer and the bent points are shared by all these steps, so nothing may be added after
 * the upload. DrawWorld changes the card's state for the world, and EndWorld sets it for what is
 * drawn afterwards.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Raylib_cs;
using Skyline.Engine.Drawing;
using Camera = Skyline.Engine.Cameras.Camera;
using Color = Skyline.Engine.Numerics.Color;
using Mesh = Skyline.Engine.Drawing.Mesh;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>Draws the world as a camera sees it.</summary>
internal sealed class WorldRenderer : IDisposable
{
    /// <summary>Beyond this many metres an outline would only blur a thing.</summary>
    private const float OutlineReach = 32f;

    private static readonly Vector4 Ink = new(0.07f, 0.06f, 0.11f, 1f);

    private readonly PictureStore _pictures;
    private readonly PassTimes _times;
    private readonly CardCopies<Mesh, GpuMesh> _meshes = new(static m => new GpuMesh(m));
    private readonly ScreenTriangle _screen = new();
    private readonly Shadows _shadows;
    private readonly SurfaceShaders _shaders;
    private readonly EffectRenderer _effects;
    private readonly HighlightPass _highlights;
    private readonly ScreenPasses _passes;
    private readonly StreamBuffer<GpuInstance> _instances = new();
    private readonly BodyBender _bender = new();
    private readonly Sight _sight = new();
    /// <summary>
    /// Filled anew for each view with bodies and batches, which DrawAgain tells apart.
    /// </summary>
    private readonly List<(Highlight, object)> _highlighted = [];
    /// <summary>
    /// Remembers the version last handed over without keeping a set alive that the game has
    /// dropped.
    /// </summary>
    private readonly ConditionalWeakTable<InstanceSet, StrongBox<int>> _preloaded = [];
    private readonly ShaderProgram _outline = new("outline.vert", "outline.frag");
    private readonly ShaderProgram _clearSky = new("sky.vert", "sky.frag");
    private readonly ShaderProgram _cloudySky = new("sky.vert", "sky.frag", "CLOUDS");
    /// <summary>
    /// A ball of radius 100 around the origin, drawn as the sky.
    /// </summary>
    private readonly Mesh _dome = new MeshBuilder().Ball(Vector3.Zero, new Vector3(100f), 12, 24).Build("Sky");
    /// <summary>
    /// Window and pictures have separate targets, as their sizes usually differ and sharing one
    /// would mean refitting it back and forth.
    /// </summary>
    private FrameTarget? _target;
    private FrameTarget? _pictureTarget;

    public WorldRenderer(PictureStore pictures, PassTimes times)
    {
        (_pictures, _times) = (pictures, times);
        // The same screen triangle goes to shadows, highlights and passes. It belongs to this
        // class, which alone disposes of it.
        _shadows = new Shadows(_screen);
        _shaders = new SurfaceShaders(pictures, _shadows);
        _effects = new EffectRenderer(pictures);
        _highlights = new HighlightPass(_screen);
        _passes = new ScreenPasses(_screen);
    }

    /// <summary>Told when a camera's world is drawn and its distances are still in place, so that more can be put into it.</summary>
    public event Action<Camera>? WorldDrawn;

    /// <summary>Fills the window with what the camera sees.</summary>
    public void DrawToScreen(DrawLists lists, Camera camera, float scale, float time)
    {
        // Both scales multiply: a width of 1280 at 0.75 and 1 is drawn with 960 pixels and
        // stretched at the end.
        var size = camera.Size * (lists.Quality.ResolutionScale * scale);
        // At least one pixel each way, so that a window of size zero still gets a valid target.
        _target = FrameTarget.Fit(_target, Math.Max((int)size.X, 1), Math.Max((int)size.Y, 1));
        DrawWorld(lists, camera, _target, time, withShadows: true);
        var picture = _passes.Run(lists.ScreenPasses, _target, camera, time);
        // Back to the window itself, whose full size has to be set again because the target may
        // have been smaller.
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, (int)camera.Size.X, (int)camera.Size.Y);
        _meshes.Tidy();
        _pictures.Tidy();
        _passes.Finish(picture, isFlipped: false, isScaled: picture.Width != (int)camera.Size.X);
        EndWorld();
        _times.End("finish");
    }

    /// <summary>Fills the camera's own picture.</summary>
    public void DrawToPicture(DrawLists lists, Camera camera, float time)
    {
        // The caller must pass a camera that has a picture.
        var picture = camera.Picture!;
        _pictureTarget = FrameTarget.Fit(_pictureTarget, picture.Width, picture.Height);
        // The shadow maps are not redrawn here; surfaces read them as the last drawing to the
        // screen left them.
        DrawWorld(lists, camera, _pictureTarget, time, withShadows: false);
        // The world is drawn into a separate target first and then copied, flipped, into the one
        // that shows as this picture.
        _pictures.Target(picture).Begin(withDepth: false);
        _passes.Finish(_pictureTarget, isFlipped: true);
        Rlgl.DisableFramebuffer();
        EndWorld();
        _times.End("pictures");
    }

    public void Dispose()
    {
        _target?.Dispose();
        _pictureTarget?.Dispose();
        _meshes.Dispose();
        _screen.Dispose();
        _shadows.Dispose();
        _shaders.Dispose();
        _effects.Dispose();
        _highlights.Dispose();
        _passes.Dispose();
        _instances.Dispose();
        _bender.Dispose();
        _outline.Dispose();
        _clearSky.Dispose();
        _cloudySky.Dispose();
    }

    /// <summary>
    /// Takes back the turned culling and the depth test and switches blending on, for whatever is
    /// drawn over the world.
    /// </summary>
    private static void EndWorld()
    {
        Rlgl.SetCullFace(1);
        Rlgl.DisableDepthTest();
        Rlgl.DisableVertexArray();
        Rlgl.EnableColorBlend();
    }

    private void DrawWorld(DrawLists lists, Camera camera, FrameTarget target, float time, bool withShadows)
    {
        // Comes first because every later step draws from the buffers that it fills and uploads.
        Gather(lists, camera, withShadows);
        _times.End("gather");

        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        // The world is left-handed: what the library takes for front is back.
        Rlgl.SetCullFace(0);
        Rlgl.DisableColorBlend();
        // Shadows come before the target is begun, as they bind framebuffers and a viewport of
        // their own.
        if (withShadows)
        {
            _shadows.Draw(_meshes, _instances, _bender);
            _times.End("shadows", _times.IsOn ? _shadows.Triangles : 0);
        }

        target.Begin();
        Clear(camera.Background ?? Color.Black);
        _shaders.Begin(lists.Daylight, camera, time);
        DrawThings(areTransparent: false);
        // Counting triangles walks through all batches, so it is done only while times are
        // measured.
        _times.End("solid", _times.IsOn ? _sight.Triangles : 0);
        if (lists.Quality.HasOutlines)
        {
            DrawOutlines();
        }

        _times.End("outlines");
        // A camera with a background colour has no sky. Otherwise the sky follows the solid
        // things, whose depths are already there.
        if (camera.Background is null)
        {
            DrawSky(lists.Daylight.Clouds);
            _times.End("sky");
        }

        // Needs the solid things and the sky behind it to be finished, since it blends with what
        // is already drawn.
        DrawSeeThrough();
        _highlights.Draw(_highlighted, _shaders, target, DrawAgain);
        _effects.Draw(camera.View * camera.Projection);
        WorldDrawn?.Invoke(camera);
        _times.End("effects");
    }

    private static void Clear(Color color)
    {
        Rlgl.ClearColor((byte)(color.R * 255f), (byte)(color.G * 255f), (byte)(color.B * 255f), (byte)(color.A * 255f));
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>Hands over all that a new set can show at once, so that no flight through it stumbles over a first sight.</summary>
    private void Preload(DrawLists lists)
    {
        foreach (var set in lists.InstanceSets)
        {
            // A set met for the first time starts at -1, so that even version 0 counts as new.
            var version = _preloaded.GetValue(set, static _ => new StrongBox<int>(-1));
            if (version.Value == set.Version)
            {
                continue;
            }

            version.Value = set.Version;
            foreach (var batch in set.Batches)
            {
                for (var level = 0; level < batch.Levels.Count; level++)
                {
                    // Only the lookup matters: it makes the copy on the card if there is none yet.
                    _ = _meshes[batch.Levels[level]];
                }

                if (batch.Material.Values.GetPicture("Picture") is { } picture)
                {
                    _ = _pictures[picture];
                }
            }
        }
    }

    private void Gather(DrawLists lists, Camera camera, bool withShadows)
    {
        Preload(lists);
        _instances.Clear();
        // Has to follow Clear directly, so that the plain instance is the first one. The sky is
        // drawn with it through PlainPlace.
        _instances.Take(1)[0] = GpuInstance.Plain;
        _bender.BeginFrame();
        // The centre is the one from the shadows' last Gather, since theirs runs further down.
        _sight.Begin(camera.View * camera.Projection, camera.Position, _shadows.Center, Shadows.NearReach);
        // Distances are divided by the bias, so it must not reach 0. It also has to be set before
        // anything is added, as the levels are chosen then.
        _sight.DetailBias = MathF.Max(lists.Quality.DetailBias, 0.1f);
        _sight.AddStandingThings(lists, shadowsOnly: false);
        _sight.AddMovingThings(lists, camera.Layers, _bender, shadowsOnly: false);
        _sight.Finish(_instances);
        if (withShadows)
        {
            // Adds its copies to the same buffer, so one upload serves the view and its shadows.
            _shadows.Gather(lists, camera, _instances, _bender);
        }

        _effects.Gather(lists, camera);
        // The last step for the buffers: whatever is added later would not reach the card for this
        // view.
        _instances.Upload();
        _bender.Points.Upload();
        GatherHighlights();
    }

    private void GatherHighlights()
    {
        _highlighted.Clear();
        foreach (var body in _sight.Bodies)
        {
            if (body.Renderer.Highlight is { IsOn: true } highlight)
            {
                _highlighted.Add((highlight, body));
            }
        }

        foreach (var batch in _sight.Batches)
        {
            // Shared batches have no renderer and are passed over. Sight gives a highlighted mesh
            // a batch of its own, so its neighbours do not light up with it.
            if (batch.Renderer?.Highlight is { IsOn: true } highlight)
            {
                _highlighted.Add((highlight, batch));
            }
        }
    }

    /// <summary>
    /// Runs twice for each view, once for each value, so that a thing is drawn in exactly one of
    /// the two rounds.
    /// </summary>
    private void DrawThings(bool areTransparent)
    {
        foreach (var body in _sight.Bodies)
        {
            if (body.Renderer.Material.IsTransparent == areTransparent)
            {
                _shaders.Wear(body.Renderer.Material, body.Renderer.HasValues ? body.Renderer.Values : null, isFar: false);
                Draw(body);
            }
        }

        foreach (var batch in _sight.Batches)
        {
            if (batch.Material.IsTransparent == areTransparent)
            {
                // The batch knows whether it is far, and that chooses the shadow map it reads.
                _shaders.Wear(batch.Material, batch.Own, batch.IsFar);
                Draw(batch);
            }
        }
    }

    /// <summary>
    /// Transparent things come first, then overlays, which draw a thing once more with each extra
    /// material.
    /// </summary>
    private void DrawSeeThrough()
    {
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        DrawThings(areTransparent: true);
        foreach (var body in _sight.Bodies)
        {
            foreach (var material in body.Renderer.Overlays)
            {
                _shaders.Wear(material, null, isFar: false);
                Draw(body);
            }
        }

        foreach (var batch in _sight.Batches)
        {
            // Also skips batches without a renderer, as the pattern does not match null.
            if (batch.Renderer is { Overlays: var overlays })
            {
                foreach (var material in overlays)
                {
                    _shaders.Wear(material, null, batch.IsFar);
                    Draw(batch);
                }
            }
        }

        Rlgl.DisableColorBlend();
    }

    private void DrawOutlines()
    {
        _shaders.Use(_outline);
        _outline.Set("Ink", Ink);
        // Shows the sides that face away instead. The solid thing is already in the depth buffer
        // and hides them, except where they reach past its edge.
        Rlgl.SetCullFace(1);
        foreach (var body in _sight.Bodies)
        {
            if (body.Renderer.Outline > 0f && body.Distance < OutlineReach)
            {
                _outline.Set("Thickness", body.Renderer.Outline);
                Draw(body);
            }
        }

        foreach (var batch in _sight.Batches)
        {
            // Judged by the nearest copy: if that is within reach, the whole batch is outlined,
            // distant copies included.
            if (batch.Outline > 0f && batch.Nearest < OutlineReach)
            {
                _outline.Set("Thickness", batch.Outline);
                Draw(batch);
            }
        }

        // The steps that follow expect the world's usual culling again.
        Rlgl.SetCullFace(0);
    }

    private void DrawSky(Picture? clouds)
    {
        var sky = clouds is null ? _clearSky : _cloudySky;
        _shaders.Use(sky);
        if (clouds is not null)
        {
            // Goes into the picture slot, which is still the active one.
            Rlgl.EnableTexture(_pictures[clouds]);
        }

        // The dome is seen from inside, so its faces must not be culled.
        Rlgl.DisableBackfaceCulling();
        _meshes[_dome].Draw(_instances, GpuInstance.PlainPlace, 1);
        Rlgl.EnableBackfaceCulling();
    }

    /// <summary>
    /// Sets no shader or material, so that the highlight pass can draw the same thing with its own.
    /// </summary>
    private void DrawAgain(object thing)
    {
        if (thing is DrawBatch batch)
        {
            Draw(batch);
        }
        else
        {
            Draw((SeenBody)thing);
        }
    }

    private void Draw(in SeenBody body) => _meshes[body.Body.Mesh].DrawBent(_bender.Points, body.Body.FirstPoint, _instances);

    /// <summary>
    /// First and Count point into the instance buffer, so this is valid only after Sight.Finish has
    /// copied the batch there.
    /// </summary>
    private void Draw(DrawBatch batch) => _meshes[batch.Mesh].Draw(_instances, batch.First, batch.Count);
}
