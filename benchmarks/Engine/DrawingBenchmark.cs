/*
 * Draws 100 by 100 unit boxes in two ways from the same eye point. Open makes the window before
 * its Raylib calls, since those need a graphics context, and gives the engine's InstanceSet and a
 * plain matrix array the same positions. Frame runs the window's whole frame; BareDrawCall clears,
 * issues one instanced draw and swaps the buffers itself. Close frees the mesh and the material
 * while the window still stands.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Raylib_cs;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Desktop;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Color = Skyline.Engine.Core.Numerics.Color;
using Material = Skyline.Engine.Rendering.Material;

namespace Skyline.Benchmarks.Engine;

/// <summary>
/// A whole frame with 10,000 boxes, with sky, shadows and outlines, beside one bare instanced draw call of as many. Needs a screen.
/// </summary>
public unsafe class DrawingBenchmark
{
    private const int Side = 100;
    private const float Distance = 4f;

    /// <summary>
    /// The attribute instanceTransform differs for each box, while the uniform mvp is shared by the
    /// whole draw call.
    /// </summary>
    private const string VertexShader = """
        #version 330
        in vec3 vertexPosition;
        in vec3 vertexNormal;
        in mat4 instanceTransform;
        uniform mat4 mvp;
        out vec3 normal;
        void main() { normal = vertexNormal; gl_Position = mvp * instanceTransform * vec4(vertexPosition, 1.0); }
        """;

    private const string PixelShader = """
        #version 330
        in vec3 normal;
        out vec4 color;
        void main() { color = vec4(normal * 0.5 + 0.5, 1.0); }
        """;

    private readonly Vector3 _eye = new(0f, 60f, -220f);
    private readonly Matrix4x4[] _places = new Matrix4x4[Side * Side];
    private Runtime _game = null!;
    private GameWindow _window = null!;
    private Raylib_cs.Mesh _box;
    private Raylib_cs.Material _paint;

    [GlobalSetup]
    public void Open()
    {
        _game = new Runtime(new ManualTimeSource());
        _window = new GameWindow(_game, new WindowSettings { FrameTime = 1f / 60f, IsSilent = true });
        _game.Cameras.Output.Position = _eye;
        var boxes = new SceneObject("Boxes").Add<InstanceSet>();
        MeshLods mesh = MeshBuilder.UnitBox();
        var material = new Material("Box");
        for (var i = 0; i < _places.Length; i++)
        {
            // Column i % 100 and row i / 100 are centred on the origin: i = 0 lands at (-200, 0,
            // -200) and i = 9999 at (196, 0, 196).
            var transform = Matrix4x4.CreateTranslation((i % Side - Side / 2) * Distance, 0f, (i / Side - Side / 2) * Distance);
            boxes.Add(mesh, material, transform, Color.White);
            // System.Numerics keeps the translation in the last row, the shader's matrix wants it
            // in the last column, hence the transpose.
            _places[i] = Matrix4x4.Transpose(transform);
        }

        _game.Scenes.Add(boxes.Object);
        _box = Raylib.GenMeshCube(1f, 1f, 1f);
        _paint = Raylib.LoadMaterialDefault();
        _paint.Shader = Raylib.LoadShaderFromMemory(VertexShader, PixelShader);
        // The instanced draw feeds its matrices to the attribute stored in this slot; without it
        // the shader would get no box positions.
        _paint.Shader.Locs[(int)ShaderLocationIndex.MatrixModel] = Raylib.GetShaderLocationAttrib(_paint.Shader, "instanceTransform");
    }

    [GlobalCleanup]
    public void Close()
    {
        Raylib.UnloadMesh(_box);
        Raylib.UnloadMaterial(_paint);
        _window.Dispose();
        _game.Dispose();
    }

    [Benchmark(Baseline = true)]
    public void BareDrawCall()
    {
        Raylib.ClearBackground(Raylib_cs.Color.SkyBlue);
        Raylib.BeginMode3D(new Camera3D(_eye, _eye + Vector3.UnitZ, Vector3.UnitY, 60f, CameraProjection.Perspective));
        Raylib.DrawMeshInstanced(_box, _paint, _places, _places.Length);
        Raylib.EndMode3D();
        Raylib.SwapScreenBuffer();
    }

    [Benchmark]
    public void Frame() => _window.Frame();
}
