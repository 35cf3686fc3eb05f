using System.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>Adds up weighted poses of clips and gives their average.</summary>
internal sealed class PoseBlend
{
    private readonly Vector4[] _sums = new Vector4[Skeleton.HumanBoneCount];
    private Vector3 _hips;
    private float _weight;

    public void Clear()
    {
        Array.Clear(_sums);
        _hips = default;
        _weight = 0f;
    }

    /// <summary>Adds a pose interpolated between two frames.</summary>
    public void Add(ReadOnlySpan<Quaternion> first, ReadOnlySpan<Quaternion> second, float part, float weight, Vector3 hips)
    {
        for (var i = 0; i < _sums.Length; i++)
        {
            var between = Vector4.Lerp(first[i].AsVector4(), second[i].AsVector4(), part);
            // q and -q are the same rotation: add the one in the sum's hemisphere.
            _sums[i] += between * (Vector4.Dot(_sums[i], between) < 0f ? -weight : weight);
        }

        _hips += hips * weight;
        _weight += weight;
    }

    /// <summary>Writes the average, weighted per bone by the mask.</summary>
    public void Write(Span<Quaternion> rotations, ref Vector3 hips, ReadOnlySpan<float> mask = default)
    {
        if (_weight <= 0f)
        {
            return;
        }

        for (var i = 0; i < _sums.Length; i++)
        {
            var average = Quaternion.Normalize(_sums[i].AsQuaternion());
            rotations[i] = mask.IsEmpty ? average : Quaternion.Slerp(rotations[i], average, mask[i]);
        }

        if (mask.IsEmpty)
        {
            hips = _hips / _weight;
        }
    }
}
