using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Skins meshes once a frame for all views and passes. On the CPU, because software rendering runs the vertex shader on one core, again for
/// each pass.
/// </summary>
internal sealed class CpuSkinner : IDisposable
{
    private readonly Dictionary<(SkinnedRenderer, Mesh), SkinnedMesh> _bodies = [];
    private Matrix4x4[] _bones = new Matrix4x4[64];

    public StreamBuffer<SkinnedVertex> Vertices { get; } = new();

    public void BeginFrame()
    {
        _bodies.Clear();
        Vertices.Clear();
    }

    /// <summary>The skinned vertices of one LOD in this frame.</summary>
    public SkinnedMesh Skin(SkinnedRenderer renderer, Mesh mesh)
    {
        if (!_bodies.TryGetValue((renderer, mesh), out var body))
        {
            var first = Vertices.Count;
            body = new SkinnedMesh(mesh, first, Skin(mesh, Bones(renderer), Vertices.Take(mesh.Positions.Length)));
            _bodies.Add((renderer, mesh), body);
        }

        return body;
    }

    public void Dispose() => Vertices.Dispose();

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

        for (var i = 0; i < renderer.RemovedBones.Count; i++)
        {
            var bone = renderer.RemovedBones[i];
            var joint = Vector3.Transform(renderer.Animator!.Skeleton.Bones[bone].Rest, _bones[bone]);
            _bones[bone] = Matrix4x4.CreateScale(0f) * Matrix4x4.CreateTranslation(joint);
        }

        return _bones;
    }

    private static Bounds Skin(Mesh mesh, ReadOnlySpan<Matrix4x4> bones, Span<SkinnedVertex> into)
    {
        var (positions, normals) = (mesh.Positions, mesh.Normals);
        var weights = mesh.Weights ?? throw new InvalidOperationException($"The mesh '{mesh.Name}' has no bones.");
        var (min, max) = (new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));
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

            var position = Vector3.Transform(positions[i], bone);
            min = Vector3.MinNative(min, position);
            max = Vector3.MaxNative(max, position);
            into[i].Position = position;
            into[i].Normal = Vector3.TransformNormal(normals[i], bone);
        }

        return new Bounds(min, max);
    }
}
