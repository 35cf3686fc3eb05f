using System.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>One clip, or a blend tree driven by parameters or by the character's velocity.</summary>
public sealed class Motion
{
    private readonly SkeletalClip[] _clips;
    private readonly Vector2[] _points;
    private readonly int _x;
    private readonly int _y;

    private Motion(SkeletalClip[] clips, Vector2[] points, string x = "", string y = "")
    {
        if (clips.Length == 0)
        {
            throw new ArgumentException("A motion needs at least one clip.", nameof(clips));
        }

        _clips = clips;
        _points = points;
        _x = Animator.HashName(x);
        _y = Animator.HashName(y);
    }

    public ReadOnlySpan<SkeletalClip> Clips => _clips;

    /// <summary>Seconds of one pass through the first clip.</summary>
    public float Length => _clips[0].Length;

    public bool Loops => _clips[0].Loops;

    /// <summary>True for a blend driven by velocity instead of parameters.</summary>
    internal bool IsGait { get; private init; }

    public static implicit operator Motion(SkeletalClip clip) => new([clip], [Vector2.Zero]);

    /// <summary>A 1D blend over one parameter.</summary>
    public static Motion Blend1D(string parameter, params (float Value, SkeletalClip Clip)[] clips) =>
        new([.. clips.Select(c => c.Clip)], [.. clips.Select(c => new Vector2(c.Value, 0f))], parameter);

    /// <summary>A 2D blend over two parameters.</summary>
    public static Motion Blend2D(string x, string y, params (float X, float Y, SkeletalClip Clip)[] clips) =>
        new([.. clips.Select(c => c.Clip)], [.. clips.Select(c => new Vector2(c.X, c.Y))], x, y);

    /// <summary>
    /// A locomotion blend driven by actual velocity, so that feet don't slide. Each clip sits at the velocity it was authored for.
    /// </summary>
    public static Motion Gaits(params SkeletalClip[] clips) =>
        new(clips, [.. clips.Select(c => new Vector2(c.Velocity.X, c.Velocity.Z))]) { IsGait = true };

    /// <summary>The current blend weights, summing to 1.</summary>
    internal void ComputeWeights(Animator animator, Span<float> weights)
    {
        if (_clips.Length == 1)
        {
            weights[0] = 1f;
            return;
        }

        var at = IsGait ? animator.LocalVelocity : new Vector2(animator.GetFloat(_x), animator.GetFloat(_y));
        var sum = 0f;
        for (var i = 0; i < _points.Length; i++)
        {
            weights[i] = Influence(i, at);
            sum += weights[i];
        }

        for (var i = 0; i < _points.Length; i++)
        {
            weights[i] /= sum;
        }
    }

    /// <summary>Gradient band weight: 1 at the clip's own point, 0 at each of the others.</summary>
    private float Influence(int clip, Vector2 at)
    {
        var own = _points[clip];
        var influence = 1f;
        for (var i = 0; i < _points.Length; i++)
        {
            var offset = _points[i] - own;
            if (offset != Vector2.Zero)
            {
                influence = MathF.Min(influence, 1f - Vector2.Dot(at - own, offset) / offset.LengthSquared());
            }
        }

        return MathF.Max(influence, 0f);
    }
}
