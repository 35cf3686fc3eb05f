using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Animation;

/// <summary>
/// Local bone rotations and the hips' offset. <see cref="Solve"/> computes model space, <see cref="WritePalette"/> the skinning matrices.
/// </summary>
public sealed class Pose
{
    private readonly Quaternion[] _rotations;
    private readonly Quaternion[] _modelRotations;
    private readonly Vector3[] _modelPositions;

    public Pose(Skeleton skeleton)
    {
        Skeleton = skeleton;
        _rotations = new Quaternion[skeleton.Count];
        _modelRotations = new Quaternion[skeleton.Count];
        _modelPositions = new Vector3[skeleton.Count];
        Reset();
    }

    public Skeleton Skeleton { get; }

    /// <summary>Local rotations; identity is the rest pose.</summary>
    public Span<Quaternion> Rotations => _rotations;

    /// <summary>Offset of the hips from their rest position.</summary>
    public Vector3 HipsOffset { get; set; }

    /// <summary>Model-space rotations as of the last <see cref="Solve"/>.</summary>
    public ReadOnlySpan<Quaternion> ModelRotations => _modelRotations;

    /// <summary>Model-space positions as of the last <see cref="Solve"/>.</summary>
    public ReadOnlySpan<Vector3> ModelPositions => _modelPositions;

    public ref Quaternion this[HumanBone bone] => ref _rotations[(int)bone];

    /// <summary>Back to the resting pose.</summary>
    public void Reset()
    {
        Array.Fill(_rotations, Quaternion.Identity);
        HipsOffset = Vector3.Zero;
        Solve();
    }

    /// <summary>Computes model-space transforms, starting at the given bone.</summary>
    public void Solve(int from = 0)
    {
        var bones = Skeleton.Bones;
        var offsets = Skeleton.Offsets;
        for (var i = from; i < bones.Length; i++)
        {
            var parent = bones[i].Parent;
            if (parent < 0)
            {
                _modelRotations[i] = _rotations[i];
                _modelPositions[i] = offsets[i] + HipsOffset;
                continue;
            }

            _modelRotations[i] = _modelRotations[parent] * _rotations[i];
            _modelPositions[i] = _modelPositions[parent] + Vector3.Transform(offsets[i], _modelRotations[parent]);
        }
    }

    /// <summary>Writes the skinning matrix of each bone.</summary>
    public void WritePalette(Span<Matrix4x4> palette)
    {
        var bones = Skeleton.Bones;
        for (var i = 0; i < bones.Length; i++)
        {
            var matrix = Matrix4x4.CreateFromQuaternion(_modelRotations[i]);
            matrix.Translation = _modelPositions[i] - Vector3.TransformNormal(bones[i].Rest, matrix);
            palette[i] = matrix;
        }
    }

    /// <summary>A body's mesh as it stands in this pose, for figures that never move.</summary>
    public Mesh Freeze(Mesh body)
    {
        var palette = new Matrix4x4[Skeleton.Count];
        WritePalette(palette);
        var weights = body.Weights ?? throw new ArgumentException($"The mesh '{body.Name}' has no bones.", nameof(body));
        var joints = Array.ConvertAll(weights, w =>
            palette[w.Bone0] * w.Weight0 + palette[w.Bone1] * w.Weight1 + palette[w.Bone2] * w.Weight2 + palette[w.Bone3] * w.Weight3);
        return new Mesh(
            body.Name,
            [.. body.Positions.Zip(joints, Vector3.Transform)],
            [.. body.Normals.Zip(joints, static (normal, joint) => Vector3.Normalize(Vector3.TransformNormal(normal, joint)))],
            body.Indices)
        {
            Colors = body.Colors, TextureCoordinates = body.TextureCoordinates,
        };
    }
}
