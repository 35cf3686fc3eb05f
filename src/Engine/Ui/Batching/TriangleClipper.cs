using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Ui.Batching;

/// <summary>Clips triangles to a rectangle on the CPU, so rendering needs no scissor test.</summary>
internal static class TriangleClipper
{
    /// <summary>A triangle gains at most one corner at each of the four edges.</summary>
    private const int MaxVertices = 7;

    public static void Clip(UiDrawList list, Texture texture, ReadOnlySpan<UiVertex> vertices, ReadOnlySpan<ushort> indices, Rect clip)
    {
        Span<UiVertex> corners = stackalloc UiVertex[MaxVertices + 1];
        Span<UiVertex> rest = stackalloc UiVertex[MaxVertices + 1];
        for (var i = 0; i < indices.Length; i += 3)
        {
            corners[0] = vertices[indices[i]];
            corners[1] = vertices[indices[i + 1]];
            corners[2] = vertices[indices[i + 2]];
            var count = ClipAgainst(corners, 3, rest, new Vector3(1f, 0f, -clip.X));
            count = ClipAgainst(rest, count, corners, new Vector3(-1f, 0f, clip.Right));
            count = ClipAgainst(corners, count, rest, new Vector3(0f, 1f, -clip.Y));
            count = ClipAgainst(rest, count, corners, new Vector3(0f, -1f, clip.Top));
            if (count >= 3)
            {
                Append(list, texture, corners[..count]);
            }
        }
    }

    /// <summary>Keeps the side of the line where the signed distance is positive.</summary>
    private static int ClipAgainst(ReadOnlySpan<UiVertex> from, int count, Span<UiVertex> into, Vector3 line)
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            ref readonly var a = ref from[i];
            ref readonly var b = ref from[(i + 1) % count];
            float distanceA = Distance(a, line), distanceB = Distance(b, line);
            if (distanceA >= 0f)
            {
                into[kept++] = a;
            }

            if (distanceA >= 0f != distanceB >= 0f)
            {
                into[kept++] = Lerp(a, b, distanceA / (distanceA - distanceB));
            }
        }

        return kept;
    }

    private static float Distance(in UiVertex vertex, Vector3 line) => vertex.Position.X * line.X + vertex.Position.Y * line.Y + line.Z;

    private static UiVertex Lerp(in UiVertex a, in UiVertex b, float t) => new(
        Vector2.Lerp(a.Position, b.Position, t), Vector2.Lerp(a.Uv, b.Uv, t), Rgba.Lerp(a.Color, b.Color, t), Rgba.Lerp(a.Tone, b.Tone, t));

    private static void Append(UiDrawList list, Texture texture, ReadOnlySpan<UiVertex> corners)
    {
        list.Append(texture, corners.Length, (corners.Length - 2) * 3, out var vertices, out var indices, out var offset);
        corners.CopyTo(vertices);
        for (var i = 0; i + 2 < corners.Length; i++)
        {
            indices[i * 3] = offset;
            indices[i * 3 + 1] = (ushort)(offset + i + 1);
            indices[i * 3 + 2] = (ushort)(offset + i + 2);
        }
    }
}
