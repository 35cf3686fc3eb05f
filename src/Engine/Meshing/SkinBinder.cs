/*
 * Gives each vertex a row of weights with one column for each bone the piece uses. The constructor
 * collects those bones, including mirrored ones, and precomputes the joints where each volume's
 * chain passes from bone to bone. Bind then shares a vertex among the volumes close to it, Spread
 * divides each share along the chain, and Smooth averages the rows over the mesh. Strongest
 * reduces a finished row to the four entries a vertex can store, and relies on the same column
 * order.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Meshing;

/// <summary>
/// Computes skin weights from the nearest volumes and the position along their bones, then smooths them over the surface.
/// </summary>
internal sealed class SkinBinder
{
    private const float Falloff = 0.012f;
    private const float SofteningBreadth = 0.035f;

    private readonly Skeleton _skeleton;
    private readonly PieceSdf _field;
    private readonly HumanBone[] _bones;
    /// <summary>
    /// Maps a skeleton index to its column. Entries of unused bones stay 0, which is also a valid
    /// column, so look up only bones from _bones.
    /// </summary>
    private readonly int[] _slots;
    private readonly Joint[][] _joints;

    public SkinBinder(Skeleton skeleton, PieceSdf field)
    {
        _skeleton = skeleton;
        _field = field;
        _slots = new int[skeleton.Count];
        var bones = new SortedSet<HumanBone>();
        foreach (var volume in field.Volumes)
        {
            bones.UnionWith(volume.Bones);
            if (volume.IsMirrored)
            {
                bones.UnionWith(volume.Bones.Select(b => b.Mirrored()));
            }
        }

        _bones = [.. bones];
        for (var i = 0; i < _bones.Length; i++)
        {
            _slots[(int)_bones[i]] = i;
        }

        // Runs parallel to the field's volumes. Shared volumes get no joints because their split
        // ignores position.
        _joints = [.. field.Volumes.ToArray().Select(v => v.IsShared ? [] : Joints(v.Bones))];
    }

    public int BoneCount => _bones.Length;

    /// <summary>One weight per bone for each vertex, summing to 1.</summary>
    public float[] Bind(Vector3[] points, int[] triangles, float grain)
    {
        var weights = new float[points.Length * _bones.Length];
        if (_bones.Length == 1)
        {
            Array.Fill(weights, 1f);
            return weights;
        }

        // Each block writes only the rows of its own vertices, so no locking is needed. Rounding
        // up covers a partial last block: 600 points make 3 blocks.
        Parallel.For(0, (points.Length + 255) / 256, block =>
        {
            for (var i = block * 256; i < Math.Min(points.Length, block * 256 + 256); i++)
            {
                Bind(points[i], weights.AsSpan(i * _bones.Length, _bones.Length));
            }
        });
        // Averaging spreads with the square root of the number of rounds, so the rounds grow with
        // the square of breadth over grain. A grain of 0.01 gives 3.5 squared, halved and rounded
        // up: 7.
        var rounds = (int)MathF.Ceiling(MathF.Pow(SofteningBreadth / grain, 2f) * 0.5f);
        return Smooth(weights, triangles, points.Length, Math.Clamp(rounds, 2, 14));
    }

    /// <summary>The four largest weights of a vertex.</summary>
    public BoneWeights Strongest(ReadOnlySpan<float> weights)
    {
        Span<int> best = [-1, -1, -1, -1];
        for (var i = 0; i < weights.Length; i++)
        {
            var candidate = i;
            for (var index = 0; index < best.Length; index++)
            {
                // Inserts into a descending list: the displaced entry becomes the candidate for
                // the next place. Filling an empty place ends the search, and on a tie the earlier
                // column stays ahead.
                if (best[index] < 0 || weights[candidate] > weights[best[index]])
                {
                    (best[index], candidate) = (candidate, best[index]);
                    if (candidate < 0)
                    {
                        break;
                    }
                }
            }
        }

        var sum = 0f;
        Span<float> strongest = stackalloc float[4];
        Span<byte> bones = stackalloc byte[4];
        // With fewer than four bones the remaining places keep bone 0 at weight 0. Dividing by the
        // sum makes up for the weights that were dropped.
        for (var index = 0; index < 4 && best[index] >= 0; index++)
        {
            strongest[index] = weights[best[index]];
            bones[index] = (byte)_bones[best[index]];
            sum += strongest[index];
        }

        return new BoneWeights(
            bones[0], strongest[0] / sum, bones[1], strongest[1] / sum, bones[2], strongest[2] / sum, bones[3], strongest[3] / sum);
    }

    private Joint[] Joints(HumanBone[] bones)
    {
        var joints = new Joint[Math.Max(bones.Length - 1, 0)];
        for (var i = 0; i < joints.Length; i++)
        {
            var (before, at) = (_skeleton[bones[i]], _skeleton[bones[i + 1]]);
            var after = i + 2 < bones.Length ? _skeleton[bones[i + 2]] : Tip(bones[i + 1], before);
            var (into, onward) = ((at - before).Normalized(), (after - at).Normalized());
            // The handover plane normally halves the angle between the incoming and outgoing bone,
            // so both sides of a bend are treated alike.
            var across = i == 0 && IsBranch(bones[0]) ? onward : (into + onward).Normalized();
            joints[i] = new Joint(at, across, MathF.Max(Vector3.Distance(at, after) * 0.16f, 0.006f));
        }

        return joints;
    }

    /// <summary>A limb leaves the trunk sideways, so only its own direction tells where it starts.</summary>
    private static bool IsBranch(HumanBone bone) => bone is HumanBone.Hips or HumanBone.Chest or HumanBone.RightShoulder;

    /// <summary>
    /// Gives the last bone of a chain an end point: its first child that follows it in the skeleton
    /// or, without one, the previous segment continued by its own length.
    /// </summary>
    private Vector3 Tip(HumanBone bone, Vector3 before)
    {
        var bones = _skeleton.Bones;
        for (var i = (int)bone + 1; i < bones.Length; i++)
        {
            if (bones[i].Parent == (int)bone)
            {
                return bones[i].Rest;
            }
        }

        return _skeleton[bone] * 2f - before;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Bind(Vector3 point, Span<float> weights)
    {
        var volumes = _field.Volumes;
        Span<float> distances = stackalloc float[volumes.Length];
        var nearest = float.MaxValue;
        for (var i = 0; i < volumes.Length; i++)
        {
            // Volumes without bones have nothing to contribute; the huge distance reduces their
            // share to 0 beside any volume that has bones.
            distances[i] = volumes[i].Bones.Length == 0 ? float.MaxValue : volumes[i].Distance(point);
            nearest = MathF.Min(nearest, distances[i]);
        }

        var sum = 0f;
        for (var i = 0; i < volumes.Length; i++)
        {
            // The nearest volume has a share of 1. One that is 0.012 farther gets about 0.37, and
            // beyond roughly 0.055 farther the share falls below the cutoff.
            var share = MathF.Exp((nearest - distances[i]) / Falloff);
            if (share < 0.01f)
            {
                continue;
            }

            Spread(volumes[i], _joints[i], point, share, weights);
            sum += share;
        }

        foreach (ref var weight in weights)
        {
            weight /= sum;
        }
    }

    private void Spread(SdfVolume volume, Joint[] joints, Vector3 point, float share, Span<float> weights)
    {
        // Joints exist only for the right side, so a left point is mirrored to be measured and its
        // weight goes to the mirrored bones.
        var isLeft = volume.IsMirrored && point.X < 0f;
        var position = isLeft ? point with { X = -point.X } : point;
        var bones = volume.Bones;
        for (var i = 0; i < bones.Length; i++)
        {
            // The last bone has a beyond of 0 and takes all that remains, so the parts add up to
            // the full share. For three shared bones, beyond is 2/3, 1/2 and 0, which gives each a
            // third.
            var beyond = volume.IsShared ? 1f - 1f / (bones.Length - i) : i < joints.Length ? joints[i].Beyond(position) : 0f;
            weights[_slots[(int)(isLeft ? bones[i].Mirrored() : bones[i])]] += share * (1f - beyond);
            share *= beyond;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float[] Smooth(float[] weights, int[] triangles, int points, int rounds)
    {
        var (width, other) = (_bones.Length, new float[weights.Length]);
        // Counts the triangles around each vertex. This equals the number of AddTo calls it
        // receives, as each triangle passes it one neighbour. A vertex outside all triangles would
        // divide by zero below.
        var neighbours = new int[points];
        for (var i = 0; i < triangles.Length; i++)
        {
            neighbours[triangles[i]]++;
        }

        for (var round = 0; round < rounds; round++)
        {
            Array.Clear(other);
            for (var t = 0; t < triangles.Length; t += 3)
            {
                AddTo(triangles[t], triangles[t + 1]);
                AddTo(triangles[t + 1], triangles[t + 2]);
                AddTo(triangles[t + 2], triangles[t]);
            }

            for (var i = 0; i < points; i++)
            {
                for (var k = i * width; k < (i + 1) * width; k++)
                {
                    // Mixes the old row half and half with the neighbours' mean. Both sum to 1, so
                    // the result does too.
                    other[k] = (other[k] / neighbours[i] + weights[k]) * 0.5f;
                }
            }

            (weights, other) = (other, weights);
        }

        return weights;

        void AddTo(int point, int neighbour)
        {
            for (var k = 0; k < width; k++)
            {
                other[point * width + k] += weights[neighbour * width + k];
            }
        }
    }

    /// <summary>Where one bone of a volume hands over to the next.</summary>
    private readonly record struct Joint(Vector3 Place, Vector3 Across, float Breadth)
    {
        /// <summary>
        /// Rises from 0 at one breadth before the joint to 1 at one breadth past it, and is one
        /// half at the joint itself.
        /// </summary>
        public float Beyond(Vector3 point) =>
            Maths.SmoothStep(0f, 1f, Vector3.Dot(point - Place, Across) / Breadth * 0.5f + 0.5f);
    }
}
