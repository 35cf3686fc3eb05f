using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Animation;

/// <summary>
/// Secondary motion for gear such as scarves, straps and braids. Each bone chain that starts at a human bone is simulated; its last bone
/// only marks the end.
/// </summary>
public sealed class SpringBones(Animator animator) : Component
{
    private const float Step = 1f / 60f;
    private const int MaxSteps = 4;
    private const float MaxDistance = 45f;

    private readonly Strand[] _strands = [.. Chains(animator.Skeleton).Select(chain => new Strand(animator.Skeleton, chain))];
    private float _time;

    protected override void OnEnabled()
    {
        foreach (var strand in _strands)
        {
            strand.Forget();
        }
    }

    protected override void OnLateFrame()
    {
        if (Vector3.DistanceSquared(Runtime.Cameras.Output.Position, animator.Object.Position) > MaxDistance * MaxDistance)
        {
            return;
        }

        _time = MathF.Min(_time + Runtime.Clock.FrameTime, Step * MaxSteps);
        var steps = (int)(_time / Step + 0.01f);
        _time -= steps * Step;
        var pose = animator.Pose;
        foreach (var strand in _strands)
        {
            strand.Swing(pose, animator.Object, steps);
        }

        pose.Solve(Skeleton.HumanBoneCount);
        pose.WritePalette(animator.Palette);
    }

    private static List<List<int>> Chains(Skeleton skeleton)
    {
        var chains = new List<List<int>>();
        for (var i = Skeleton.HumanBoneCount; i < skeleton.Count; i++)
        {
            var parent = skeleton.Bones[i].Parent;
            if (chains.Find(c => c[^1] == parent) is { } chain)
            {
                chain.Add(i);
            }
            else
            {
                chains.Add([i]);
            }
        }

        return chains;
    }

    /// <summary>A Verlet chain with gravity, drag and a weak pull toward its rest shape.</summary>
    private sealed class Strand
    {
        private const float Drag = 0.055f;
        private const float Stiffness = 0.002f;
        private const float Flutter = 0.004f;

        /// <summary>The share of its motion against its knot that cloth loses in a step, or every stride would whip it.</summary>
        private const float Calming = 0.12f;

        /// <summary>The metres that cloth may rise above its knot: by itself, and for each metre that the knot falls in a step.</summary>
        private const float Loft = 0.04f;
        private const float LoftOfFall = 6f;

        /// <summary>In m/s²: keeps cloth stirring on a character who stands still.</summary>
        private const float Breeze = 8f;

        private readonly Vector3 _breeze;
        private readonly int[] _bones;
        private readonly int _root;
        private readonly Vector3[] _rest;
        private readonly Vector3[] _points;
        private readonly Vector3[] _before;
        private bool _isPlaced;
        private float _phase;

        public Strand(Skeleton skeleton, List<int> bones)
        {
            _bones = [.. bones];
            _root = skeleton.Bones[_bones[0]].Parent;
            _rest = [.. bones.Select(b => skeleton.Bones[b].Rest - skeleton.Bones[_root].Rest)];
            // It blows the way the rest shape leans.
            _breeze = (_rest[^1] - _rest[0]).Normalized().Flat() * Breeze;
            _points = new Vector3[_rest.Length];
            _before = new Vector3[_rest.Length];
        }

        public void Forget() => _isPlaced = false;

        public void Swing(Pose pose, SceneObject body, int steps)
        {
            var size = body.Scale.Y;
            var rotation = body.Rotation * pose.ModelRotations[_root];
            var position = body.Position + Vector3.Transform(pose.ModelPositions[_root] * size, body.Rotation);
            var anchor = position + Vector3.Transform(_rest[0] * size, rotation);
            if (!_isPlaced || Vector3.DistanceSquared(anchor, _points[0]) > 9f)
            {
                _isPlaced = true;
                for (var i = 0; i < _points.Length; i++)
                {
                    _points[i] = _before[i] = position + Vector3.Transform(_rest[i] * size, rotation);
                }
            }

            var start = _points[0];
            var carry = (anchor - start) / steps;
            for (var step = 1; step <= steps; step++)
            {
                _points[0] = Vector3.Lerp(start, anchor, step / (float)steps);
                Fall(position, rotation, size, carry);
            }

            Turn(pose, Quaternion.Conjugate(body.Rotation));
        }

        /// <param name="position">Where the root bone is.</param>
        /// <param name="rotation">How the root bone is turned.</param>
        /// <param name="size">The body's scale.</param>
        /// <param name="carry">How far the knot moves in this step.</param>
        private void Fall(Vector3 position, Quaternion rotation, float size, Vector3 carry)
        {
            var back = Quaternion.Conjugate(rotation);
            var ceiling = _points[0].Y + (Loft + LoftOfFall * MathF.Max(-carry.Y, 0f)) * size;
            _phase += 0.35f;
            for (var i = 1; i < _points.Length; i++)
            {
                var offset = _points[i] - _before[i];
                offset = Vector3.Lerp(offset, carry, Calming);
                var aside = Vector3.Transform(Vector3.UnitX, rotation)
                    * (MathF.Sin(_phase - i * 1.3f) * Flutter * MathF.Min(offset.Length() * 10f, 1f));
                _before[i] = _points[i];
                var wish = position + Vector3.Transform(_rest[i] * size, rotation);
                var gust = Vector3.Transform(_breeze, rotation) * (1f + 0.5f * MathF.Sin(_phase * 0.31f - i * 1.1f));
                var next = _points[i] + offset * (1f - Drag) + aside + (gust + new Vector3(0f, -9.81f, 0f)) * Step * Step;
                next = Vector3.Lerp(next, wish, Stiffness);

                // Cloth at the back never swings through the body.
                var local = Vector3.Transform(next - position, back);
                local.Z = MathF.Min(local.Z, _rest[0].Z * size * 1.15f);
                next = position + Vector3.Transform(local, rotation);
                next.Y = MathF.Min(next.Y, ceiling);
                var length = Vector3.Distance(_rest[i], _rest[i - 1]) * size;
                _points[i] = _points[i - 1] + (next - _points[i - 1]).Normalized() * length;
            }
        }

        private void Turn(Pose pose, Quaternion toModel)
        {
            var parent = pose.ModelRotations[_root];
            for (var i = 0; i < _bones.Length - 1; i++)
            {
                var offset = Vector3.Transform(_points[i + 1] - _points[i], toModel);
                var local = Vector3.Transform(offset, Quaternion.Conjugate(parent));
                var rotation = QuaternionMath.Between(_rest[i + 1] - _rest[i], local);
                pose.Rotations[_bones[i]] = rotation;
                parent *= rotation;
            }
        }
    }
}
