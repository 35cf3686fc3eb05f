using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>A strip along a path, such as a rope, a beam or a trail.</summary>
public abstract class Ribbon : Effect
{
    /// <summary>Lies on the ground instead of facing the camera.</summary>
    public bool IsFlat { get; set; }

    /// <summary>In metres, before the curve is applied.</summary>
    public float Width { get; set; } = 0.1f;

    /// <summary>Width multiplier from the first point (0) to the last (1); null for constant width.</summary>
    public Curve? WidthCurve { get; set; }

    /// <summary>The colours from the first point to the last.</summary>
    public Gradient Colors { get; set; } = new((0f, Color.White));

    /// <summary>Fades the whole ribbon, down to 0.</summary>
    public float Opacity { get; set; } = 1f;

    /// <summary>How often the texture repeats along the path.</summary>
    public float TextureTiling { get; set; } = 1f;

    /// <summary>Scrolls the texture along the path, in tiles.</summary>
    public float TextureOffset { get; set; }

    protected void Draw(EffectQuads quads, ReadOnlySpan<Vector3> path)
    {
        if (path.Length < 2)
        {
            return;
        }

        var eye = quads.Camera.Position;
        var last = Edge(path, 0, eye);
        for (var i = 1; i < path.Length; i++)
        {
            var next = Edge(path, i, eye);
            var corners = quads.Allocate();
            corners[0] = new EffectVertex(path[i - 1] - last.Side, new Vector2(last.Along, 1f), last.Color, Glow);
            corners[1] = new EffectVertex(path[i - 1] + last.Side, new Vector2(last.Along, 0f), last.Color, Glow);
            corners[2] = new EffectVertex(path[i] + next.Side, new Vector2(next.Along, 0f), next.Color, Glow);
            corners[3] = new EffectVertex(path[i] - next.Side, new Vector2(next.Along, 1f), next.Color, Glow);
            last = next;
        }
    }

    private (Vector3 Side, float Along, Color Color) Edge(ReadOnlySpan<Vector3> path, int index, Vector3 eye)
    {
        var share = index / (path.Length - 1f);
        var offset = path[Math.Min(index + 1, path.Length - 1)] - path[Math.Max(index - 1, 0)];
        var side = Vector3.Cross(offset, IsFlat ? Maths.Up : eye - path[index]).Normalized()
            * (Width * 0.5f * (WidthCurve?.Evaluate(share) ?? 1f));
        var color = Colors.Evaluate(share);
        return (side, share * TextureTiling + TextureOffset, color.WithAlpha(color.A * Opacity));
    }
}
