using System.Numerics;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Engine.Ui.Typography;

/// <summary>The outlines of a TrueType font.</summary>
internal sealed class GlyphTable(FontData glyphs, FontData offsets, bool hasLongOffsets)
{
    private const int DeepestNesting = 6;

    [Flags]
    private enum PointFlags
    {
        OnCurve = 1,
        ShortX = 2,
        ShortY = 4,
        Repeat = 8,
        SameOrPositiveX = 16,
        SameOrPositiveY = 32,
    }

    [Flags]
    private enum PartFlags
    {
        WordArguments = 1,
        ArgumentsAreOffsets = 2,
        HasScale = 8,
        MoreParts = 32,
        HasTwoScales = 64,
        HasMatrix = 128,
    }

    public void Draw(int glyph, IPathSink into) => Draw(glyph, into, Matrix3x2.Identity, 0);

    private int OffsetOf(int glyph) => hasLongOffsets ? offsets.Int(glyph * 4) : offsets.UShort(glyph * 2) * 2;

    private void Draw(int glyph, IPathSink into, Matrix3x2 placement, int depth)
    {
        int start = OffsetOf(glyph), end = OffsetOf(glyph + 1);
        if (start >= end || depth > DeepestNesting)
        {
            return;
        }

        var data = glyphs.Slice(start, end - start);
        var contours = data.Short(0);
        if (contours >= 0)
        {
            DrawContours(data, contours, into, placement);
        }
        else
        {
            DrawParts(data, into, placement, depth);
        }
    }

    private void DrawParts(FontData data, IPathSink into, Matrix3x2 placement, int depth)
    {
        var at = 10;
        PartFlags flags;
        do
        {
            flags = (PartFlags)data.UShort(at);
            var glyph = data.UShort(at + 2);
            at += 4;
            var part = Matrix3x2.Identity;
            var areOffsets = flags.HasFlag(PartFlags.ArgumentsAreOffsets);
            if (flags.HasFlag(PartFlags.WordArguments))
            {
                part.Translation = areOffsets ? new Vector2(data.Short(at), data.Short(at + 2)) : default;
                at += 4;
            }
            else
            {
                part.Translation = areOffsets ? new Vector2(data.SignedByte(at), data.SignedByte(at + 1)) : default;
                at += 2;
            }

            if (flags.HasFlag(PartFlags.HasScale))
            {
                part.M11 = part.M22 = Fraction(at);
                at += 2;
            }
            else if (flags.HasFlag(PartFlags.HasTwoScales))
            {
                part.M11 = Fraction(at);
                part.M22 = Fraction(at + 2);
                at += 4;
            }
            else if (flags.HasFlag(PartFlags.HasMatrix))
            {
                part.M11 = Fraction(at);
                part.M12 = Fraction(at + 2);
                part.M21 = Fraction(at + 4);
                part.M22 = Fraction(at + 6);
                at += 8;
            }

            Draw(glyph, into, part * placement, depth + 1);
        }
        while (flags.HasFlag(PartFlags.MoreParts));

        float Fraction(int offset) => data.Short(offset) / 16384f;
    }

    private static void DrawContours(FontData data, int contours, IPathSink into, Matrix3x2 placement)
    {
        if (contours == 0)
        {
            return;
        }

        var count = data.UShort(10 + (contours - 1) * 2) + 1;
        var at = 10 + contours * 2;
        at += 2 + data.UShort(at);
        var flags = ReadFlags(data, count, ref at);
        var xs = ReadCoordinates(data, flags, PointFlags.ShortX, PointFlags.SameOrPositiveX, ref at);
        var ys = ReadCoordinates(data, flags, PointFlags.ShortY, PointFlags.SameOrPositiveY, ref at);
        var first = 0;
        for (var contour = 0; contour < contours; contour++)
        {
            var last = data.UShort(10 + contour * 2);
            DrawContour(first, last - first + 1);
            first = last + 1;
        }

        void DrawContour(int start, int length)
        {
            if (length < 2)
            {
                return;
            }

            // Two consecutive control points imply an on-curve point halfway between them.
            var begin = IsOn(0) ? Point(0) : IsOn(length - 1) ? Point(length - 1) : (Point(0) + Point(length - 1)) / 2f;
            into.MoveTo(begin);
            for (var i = IsOn(0) ? 1 : 0; i < length; i++)
            {
                if (IsOn(i))
                {
                    into.LineTo(Point(i));
                    continue;
                }

                var isLast = i == length - 1;
                into.CurveTo(Point(i), isLast ? begin : IsOn(i + 1) ? Point(i + 1) : (Point(i) + Point(i + 1)) / 2f);
                if (!isLast && IsOn(i + 1))
                {
                    i++;
                }
            }

            bool IsOn(int i) => flags[start + i].HasFlag(PointFlags.OnCurve);
            Vector2 Point(int i) => Vector2.Transform(new Vector2(xs[start + i], ys[start + i]), placement);
        }
    }

    private static PointFlags[] ReadFlags(FontData data, int count, ref int at)
    {
        var flags = new PointFlags[count];
        for (var i = 0; i < count; i++)
        {
            flags[i] = (PointFlags)data.Byte(at++);
            if (flags[i].HasFlag(PointFlags.Repeat))
            {
                var flag = flags[i];
                for (var repeats = data.Byte(at++); repeats > 0; repeats--)
                {
                    flags[++i] = flag;
                }
            }
        }

        return flags;
    }

    private static int[] ReadCoordinates(FontData data, PointFlags[] flags, PointFlags isShort, PointFlags sameOrPositive, ref int at)
    {
        var values = new int[flags.Length];
        var value = 0;
        for (var i = 0; i < flags.Length; i++)
        {
            if (flags[i].HasFlag(isShort))
            {
                value += flags[i].HasFlag(sameOrPositive) ? data.Byte(at) : -data.Byte(at);
                at++;
            }
            else if (!flags[i].HasFlag(sameOrPositive))
            {
                value += data.Short(at);
                at += 2;
            }

            values[i] = value;
        }

        return values;
    }
}
