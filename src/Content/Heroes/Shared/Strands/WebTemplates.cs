using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Webs;

namespace Skyline.Content.Heroes.Shared.Strands;

/// <summary>Templates of the web line and its anchor knot.</summary>
public static class WebTemplates
{
    private const float KnotHeight = 0.28f;
    private const int KnotThreads = 7;

    private static readonly Color Yarn = Color.Hex(0xF6F1E2);

    public static Template<MathWebSpawner> CreateSpawner()
    {
        var thread = CreateThreadTexture();
        var knot = BuildKnot();
        var material = new Material("Thread").With("Gloss", 0.2f);
        var strand = new Template<MathWeb>("Strand", () => Build(thread, knot, material));
        return new Template<MathWebSpawner>("Strands", () =>
        {
            var spawner = new SceneObject("Strands");
            spawner.Add(new MathWebSpawner { WebPrefab = strand, Presets = new MathWebConfig(WebShapes.Thrown, WebShapes.Released) });
            return spawner;
        });
    }

    /// <summary>The anchor for swings with no building nearby: a kite in the hero's colours.</summary>
    public static Template<MeshRenderer> CreateKite()
    {
        var (mesh, cloth) = (BuildKite(), new Material("Kite"));
        return new Template<MeshRenderer>("Kite", () => new SceneObject("Kite").Add(new MeshRenderer(mesh, cloth)).Object);
    }

    private static Mesh BuildKite()
    {
        const int panels = 7;
        var builder = new MeshBuilder();
        for (var i = 0; i < panels; i++)
        {
            builder.Color = Color.Hex(i % 2 == 0 ? 0x1E9C9Au : 0xF2A72Eu);
            builder.DoubleSidedPolygon(Rib(i, 1f), Rib(i + 1, 1f), Rib(i + 1, -1f), Rib(i, -1f));
        }

        builder.Color = Yarn;
        for (var i = 0; i <= panels; i++)
        {
            builder.Bar(Vector3.Zero, Rib(i, 0f), 0.04f);
        }

        return builder.Build("Kite");

        // The cloth is an arc around the knot, and narrows to its tips.
        static Vector3 Rib(int number, float ahead)
        {
            var (sin, cos) = MathF.SinCos((number / (float)panels - 0.5f) * 1.9f);
            return new Vector3(sin * 3.4f, cos * 3.4f, ahead * cos * 1.3f);
        }
    }

    private static SceneObject Build(Texture thread, Mesh knot, Material material)
    {
        var strand = new SceneObject("Strand");
        var cone = new SceneObject("Knot", strand) { IsActive = false };
        var mesh = cone.Add(new MeshRenderer(knot, material) { OutlineWidth = 0.008f });

        // Thin at the hand, thicker far from the camera.
        var line = strand.Add(new Line { Texture = thread, WidthCurve = Curve.Linear((0f, 0.7f), (0.2f, 1.2f), (1f, 1.8f)) });
        var tied = new WebConeAnimationKeyData(Vector3.One, Yarn);
        strand.Add(new MathWeb
        {
            Line = line,
            LineWidth = 0.1f,
            WebCone = cone.Add(new WebConeEffect
            {
                ConeMesh = mesh,
                Height = KnotHeight,
                AnimationDuration = 0.09f,
                SpawnKeys = new(new(new Vector3(0.2f, 0.2f, 1.6f), Color.White), tied, Curve.Linear((0f, 0f), (0.55f, 1f))),
                DestroyKeys = new(tied, new(new Vector3(0f, 0f, 0.3f), Yarn * 0.7f), Curve.Smooth((0f, 0f), (1f, 1f))),
            }),
        });
        return strand;
    }

    /// <summary>Two twisted yarns between dark edges, one twist per texture repeat.</summary>
    internal static Texture CreateThreadTexture()
    {
        const int length = 64, width = 16;
        var texture = new Texture("Thread", length, width);
        var (light, shade, edge) = (Color.Hex(0xFFFBF0), Color.Hex(0xCFC7B0), Color.Hex(0x23343A));
        for (var y = 0; y < width; y++)
        {
            var across = (y + 0.5f) / width * 2f - 1f;
            for (var x = 0; x < length; x++)
            {
                var twist = MathF.Sin((x / (float)length + across * 0.18f) * MathF.Tau * 2f);
                texture[x, y] = MathF.Abs(across) > 0.72f ? edge : twist > -0.35f ? light : shade;
            }
        }

        return texture;
    }

    /// <summary>Threads that splay from the strand's end, at the origin, to the wall ahead.</summary>
    private static Mesh BuildKnot()
    {
        var builder = new MeshBuilder();
        builder.Sphere(Vector3.Zero, new Vector3(0.045f), 4, 6);
        for (var i = 0; i < KnotThreads; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / KnotThreads);
            var reach = i % 2 == 0 ? 0.26f : 0.17f;
            var foot = new Vector3(cos * reach, sin * reach, KnotHeight);
            builder.Transform = Matrix4x4.CreateFromQuaternion(Maths.LookRotation(foot) * Maths.Euler(90f, 0f, 0f));
            builder.Cylinder(Vector3.Zero, foot.Length(), 0.022f, 0.014f, 5);
            builder.Transform = Matrix4x4.CreateTranslation(foot);
            builder.Sphere(Vector3.Zero, new Vector3(0.05f, 0.05f, 0.02f), 3, 6);
        }

        return builder.Build("Knot");
    }
}
