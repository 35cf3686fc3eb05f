using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Moves the points of skinned meshes with their bones, once a frame for all views and passes.
/// On the processor: software drawing runs the vertex shader on one core, for every pass anew.
/// </summary>
internal sealed class CpuSkinner : IDisposable
{
    private readonly Dictionary<(SkinnedRenderer, Mesh), SkinnedMesh> _bodies = [];
    private Matrix4x4[] _bones = new Matrix4x4[64];

    public StreamBuffer<SkinnedVertex> Points { get; } = new();

    public void BeginFrame()
    {
        _bodies.Clear();
        Points.Clear();
    }

    /// <summary>The body as it is bent in this frame, in one of its levels of detail.</summary>
    public SkinnedMesh Bend(SkinnedRenderer renderer, Mesh mesh)
    {
        if (!_bodies.TryGetValue((renderer, mesh), out var body))
        {
            body = new SkinnedMesh(mesh, Points.Count);
            _bodies.Add((renderer, mesh), body);
            Bend(mesh, Bones(renderer), Points.Take(mesh.Positions.Length));
        }

        return body;
    }

    public void Dispose() => Points.Dispose();

    private ReadOnlySpan<Matrix4x4> Bones(SkinnedRenderer renderer)
    {
        var palette = renderer.BoneMatrices;
        if (_bones.Length < palette.Length)
        {
            _bones = new Matrix4x4[palette.Length];
        }

        var world = renderer.Object.WorldMatrix;
        for (var i = 0; i < palette.Length; i++)
        {
            _bones[i] = palette[i] * world;
        }

        return _bones;
    }

    private static void Bend(Mesh mesh, ReadOnlySpan<Matrix4x4> bones, Span<SkinnedVertex> into)
    {
        var (positions, normals) = (mesh.Positions, mesh.Normals);
        var weights = mesh.Weights ?? throw new InvalidOperationException($"The mesh '{mesh.Name}' has no bones.");
        for (var i = 0; i < into.Length; i++)
        {
            ref readonly var w = ref weights[i];
            var bone = bones[w.Bone0];
            if (w.Weight1 > 0f)
            {
                bone = bone * w.Weight0 + bones[w.Bone1] * w.Weight1;
                if (w.Weight2 > 0f)
                {
                    bone += bones[w.Bone2] * w.Weight2 + bones[w.Bone3] * w.Weight3;
                }
            }

            into[i].Position = Vector3.Transform(positions[i], bone);
            into[i].Normal = Vector3.TransformNormal(normals[i], bone);
        }
    }
}
