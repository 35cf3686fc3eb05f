using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui.Shapes;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Engine.Ui.Batching;

/// <summary>Tessellates boxes, sprites and text. Input is in an element's local space, y up.</summary>
public sealed class UiPainter(TextureAtlas atlas)
{
    private const int MaxCornerSteps = 16;

    /// <summary>Pixels from which on a picture stays sharp enough when it is stretched for a moment.</summary>
    private const float LargeSprite = 256f;

    /// <summary>One closed line around a box: its distance outward from the edge, and the colour there.</summary>
    private readonly record struct Ring(float Offset, Color Color, bool IsFill = false, float Opacity = 1f);

    /// <summary>Maps local positions to texture coordinates.</summary>
    private readonly record struct UvMapping(Texture Texture, Vector2 Origin, Vector2 PerUnit)
    {
        public Vector2 At(Vector2 point) => Origin + point * PerUnit;
    }

    private readonly struct Gradient
    {
        private readonly Color _from;
        private readonly Color _to;
        private readonly Vector2 _perUnit;
        private readonly float _start;

        public Gradient(in BoxStyle style, Rect area)
        {
            _from = _to = style.Fill;
            if (style.FillEnd is { } end)
            {
                _to = end;
                var (sin, cos) = MathF.SinCos(style.FillAngle * Maths.DegreesToRadians);
                _perUnit = new Vector2(sin, -cos) / (MathF.Abs(sin) * area.Width + MathF.Abs(cos) * area.Height);
                _start = 0.5f - Vector2.Dot(area.Center, _perUnit);
            }
        }

        public Color At(Vector2 point) => Color.Lerp(_from, _to, Vector2.Dot(point, _perUnit) + _start);
    }

    private static readonly Vector2[][] Arcs = [.. Enumerable.Range(0, MaxCornerSteps + 1).Select(CreateArc)];

    private UiDrawList _list = null!;
    private float _pixelsPerUnit;
    private bool _isSnapped;
    private UiVertex[] _vertices = new UiVertex[1024];
    private ushort[] _indices = new ushort[4096];

    /// <summary>Transforms local space to draw list space.</summary>
    public Matrix3x2 Transform { get; set; }

    public float Opacity { get; set; }

    /// <summary>The clip rectangle in draw list space; null disables clipping.</summary>
    public Rect? Clip { get; set; }

    /// <summary>Additive colour; its alpha is the desaturation amount.</summary>
    public Rgba Tone { get; set; }

    /// <summary>End colour of a horizontal tint gradient for the next sprites; null for a solid tint.</summary>
    public (Color Color, Rect Area)? TintEnd { get; set; }

    /// <summary>Current pixels per local unit.</summary>
    public float Scale => MathF.Sqrt(MathF.Abs(Transform.GetDeterminant())) * _pixelsPerUnit;

    /// <summary>The <see cref="Scale"/> of an element that is not scaled within its canvas.</summary>
    public float CanvasScale { get; set; } = 1f;

    /// <summary>
    /// The scale that glyphs and vector sprites are rasterized at. Scaled elements share steps of half an octave, or an animation would
    /// rasterize anew in every frame and flood the atlas. What flies in from far beyond its size is stretched.
    /// </summary>
    private float RasterScale
    {
        get
        {
            var scale = Scale;
            var steps = MathF.Log2(scale / CanvasScale) * 2f;
            return MathF.Abs(steps) < 0.001f ? scale : CanvasScale * MathF.Pow(2f, MathF.Min(MathF.Ceiling(steps) / 2f, 1f));
        }
    }

    private bool IsUpright => Transform.M12 == 0f && Transform.M21 == 0f && Transform.M11 > 0f;

    /// <summary>Starts a draw list; axis-aligned screen elements snap to whole pixels to stay sharp.</summary>
    public void Begin(UiDrawList list, float pixelsPerUnit, bool isSnapped)
    {
        _list = list;
        _pixelsPerUnit = pixelsPerUnit;
        _isSnapped = isSnapped;
        Opacity = 1f;
        Clip = null;
        Tone = default;
        list.Restart();
    }

    public void Box(Rect area, in BoxStyle style)
    {
        area = Snap(area);
        if (area.Width <= 0f || area.Height <= 0f)
        {
            return;
        }

        var white = WhiteUvMapping();
        if (style.ShadowColor.A > 0f)
        {
            Shadow(area, style, white);
        }

        // Anti-aliasing: every edge is feathered by half a pixel on each side.
        var soft = 0.5f / Scale;
        var outline = style.OutlineColor.A > 0f ? style.Outline : 0f;
        var border = style.BorderColor.A > 0f ? MathF.Min(style.Border, MathF.Min(area.Width, area.Height) / 2f) : 0f;
        Span<Ring> rings = stackalloc Ring[6];
        var count = 0;
        if (outline > 0f)
        {
            rings[count++] = new Ring(outline + soft, style.OutlineColor, Opacity: 0f);
            rings[count++] = new Ring(outline - soft, style.OutlineColor);
        }

        if (border > 0f)
        {
            rings[count++] = outline > 0f ? new Ring(soft, style.OutlineColor) : new Ring(soft, style.BorderColor, Opacity: 0f);
            rings[count++] = new Ring(-soft, style.BorderColor);
            rings[count++] = new Ring(soft - border, style.BorderColor);
        }
        else
        {
            rings[count++] = outline > 0f ? new Ring(soft, style.OutlineColor) : new Ring(soft, default, IsFill: true, Opacity: 0f);
        }

        rings[count++] = new Ring(-soft - border, default, IsFill: true);
        if (outline > 0f || border > 0f || style.Fill.A > 0f || style.FillEnd is { A: > 0f })
        {
            Rings(area, style, white, rings[..count]);
        }
    }

    /// <summary>Fills an area with a sprite; round corners and a slant cut it out.</summary>
    public void Sprite(Rect area, Sprite sprite, Color tint, Corners radius = default, float slant = 0f)
    {
        var size = area.Size;
        area = Snap(area);
        if (area.Width <= 0f || area.Height <= 0f)
        {
            return;
        }

        var mapping = UvMappingOf(sprite, area, size);
        if (radius == default && slant == 0f)
        {
            Polygon([area.Min, new(area.X, area.Top), area.Max, new(area.Right, area.Y)], mapping, tint);
            return;
        }

        var soft = 0.5f / Scale;
        var style = new BoxStyle { Fill = tint, Radius = radius, Slant = slant };
        Rings(area, style, mapping, [new Ring(soft, default, IsFill: true, Opacity: 0f), new Ring(-soft, default, IsFill: true)]);
    }

    /// <summary>Draws a nine-slice sprite.</summary>
    public void SlicedSprite(Rect area, Sprite sprite, Color tint)
    {
        area = Snap(area);
        var slices = sprite.Slices;
        var mapping = UvMappingOf(sprite, new Rect(0f, 0f, sprite.Size.X, sprite.Size.Y), sprite.Size);
        var shrink = MathF.Min(1f, MathF.Min(area.Width / MathF.Max(slices.Horizontal, 1f), area.Height / MathF.Max(slices.Vertical, 1f)));
        Span<float> xs = [area.X, area.X + slices.Left * shrink, area.Right - slices.Right * shrink, area.Right];
        Span<float> ys = [area.Y, area.Y + slices.Bottom * shrink, area.Top - slices.Top * shrink, area.Top];
        Span<float> us = [0f, slices.Left, sprite.Size.X - slices.Right, sprite.Size.X];
        Span<float> vs = [0f, slices.Bottom, sprite.Size.Y - slices.Top, sprite.Size.Y];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var size = new Vector2(xs[column + 1] - xs[column], ys[row + 1] - ys[row]);
                if (size.X <= 0f || size.Y <= 0f)
                {
                    continue;
                }

                Vector2 corner = new(xs[column], ys[row]), from = new(us[column], vs[row]);
                var perUnit = (new Vector2(us[column + 1], vs[row + 1]) - from) / size * mapping.PerUnit;
                var piece = new UvMapping(mapping.Texture, mapping.At(from) - corner * perUnit, perUnit);
                Polygon([corner, corner + new Vector2(0f, size.Y), corner + size, corner + new Vector2(size.X, 0f)], piece, tint);
            }
        }
    }

    /// <summary>Draws the part of a sprite inside a polygon, such as a radial fill.</summary>
    public void SpritePart(Rect area, Sprite sprite, Color tint, ReadOnlySpan<Vector2> polygon) =>
        Polygon(polygon, UvMappingOf(sprite, area, area.Size), tint);

    /// <summary>Draws laid out text from its top left corner, outline first. Plain text ignores colour tags.</summary>
    public void Text(TextLayout text, Vector2 topLeft, Color color, Color outlineColor = default, float outline = 0f, bool isPlain = false)
    {
        var scale = RasterScale;
        if (outline > 0f && outlineColor.A > 0f)
        {
            foreach (ref readonly var glyph in text.Glyphs)
            {
                Glyph(glyph, topLeft, outlineColor, outline, scale);
            }
        }

        foreach (ref readonly var glyph in text.Glyphs)
        {
            Glyph(glyph, topLeft, !isPlain && glyph.Color is { } own ? own with { A = own.A * color.A } : color, 0f, scale);
        }
    }

    private void Shadow(Rect area, in BoxStyle style, UvMapping white)
    {
        var shifted = new Rect(area.X + style.ShadowOffset.X, area.Y + style.ShadowOffset.Y, area.Width, area.Height)
            .Inflated(style.Outline);
        var reach = MathF.Max(style.ShadowBlur, 0.5f / Scale);
        var color = style.ShadowColor;
        if (style.ShadowBlur <= 1f)
        {
            Rings(shifted, style, white, [new Ring(reach, color, Opacity: 0f), new Ring(-reach, color)]);
            return;
        }

        Rings(shifted, style, white,
        [
            new Ring(reach, color, Opacity: 0f), new Ring(reach * 0.6f, color, Opacity: 0.09f),
            new Ring(reach * 0.25f, color, Opacity: 0.3f), new Ring(-reach * 0.1f, color, Opacity: 0.57f),
            new Ring(-reach * 0.5f, color, Opacity: 0.86f), new Ring(-reach, color),
        ]);
    }

    /// <summary>Paints bands between closed lines around a box, from the outermost inward, and fills the last one.</summary>
    private void Rings(Rect area, in BoxStyle style, UvMapping mapping, ReadOnlySpan<Ring> rings)
    {
        var most = MathF.Min(area.Width, area.Height) / 2f;
        var corners = new Corners(
            MathF.Min(style.Radius.TopLeft, most), MathF.Min(style.Radius.TopRight, most),
            MathF.Min(style.Radius.BottomRight, most), MathF.Min(style.Radius.BottomLeft, most));
        var widest = MathF.Max(MathF.Max(corners.TopLeft, corners.TopRight), MathF.Max(corners.BottomRight, corners.BottomLeft));
        var steps = Math.Clamp((int)(MathF.Sqrt((widest + MathF.Max(rings[0].Offset, 0f)) * Scale) * 1.3f), 1, MaxCornerSteps);
        var arc = Arcs[steps];
        var perRing = arc.Length * 4;
        Reserve(perRing * rings.Length, perRing * 6 * rings.Length);
        var vertex = 0;
        var fill = new Gradient(style, area);
        foreach (ref readonly var ring in rings)
        {
            var isShaded = ring.IsFill && style.FillEnd is not null;
            var even = ring.IsFill ? style.Fill : ring.Color;
            var color = Fade(even with { A = even.A * ring.Opacity });
            for (var corner = 0; corner < 4; corner++)
            {
                var (sign, radius) = corner switch
                {
                    0 => (new Vector2(1f, 1f), corners.TopRight),
                    1 => (new Vector2(-1f, 1f), corners.TopLeft),
                    2 => (new Vector2(-1f, -1f), corners.BottomLeft),
                    _ => (new Vector2(1f, -1f), corners.BottomRight),
                };
                var offset = MathF.Max(ring.Offset, -most);
                var center = area.Center + sign * (area.Size / 2f - new Vector2(radius - MathF.Min(radius + offset, 0f)));
                var reach = MathF.Max(radius + offset, 0f);
                foreach (var direction in arc)
                {
                    var point = center + Rotated(direction, corner) * reach;
                    if (isShaded)
                    {
                        var shade = fill.At(point);
                        color = Fade(shade with { A = shade.A * ring.Opacity });
                    }

                    SetVertex(vertex++, Skewed(point, area, style.Slant), mapping.At(point), color);
                }
            }
        }

        Submit(mapping.Texture, vertex, Connect(perRing, rings.Length));
    }

    private int Connect(int perRing, int rings)
    {
        var index = 0;
        for (var ring = 0; ring + 1 < rings; ring++)
        {
            for (var i = 0; i < perRing; i++)
            {
                int a = ring * perRing + i, b = ring * perRing + (i + 1) % perRing;
                index = Triangle(index, a, b, a + perRing);
                index = Triangle(index, b, b + perRing, a + perRing);
            }
        }

        var last = (rings - 1) * perRing;
        for (var i = 1; i + 1 < perRing; i++)
        {
            index = Triangle(index, last, last + i, last + i + 1);
        }

        return index;
    }

    private void Glyph(in PlacedGlyph glyph, Vector2 origin, Color color, float outline, float scale)
    {
        color = color with { A = color.A * glyph.Opacity };
        var isScaled = scale != Scale;
        var size = glyph.Size * scale;
        if (size < 1f)
        {
            return;
        }

        // Small glyphs are cached per half pixel of size and quarter pixel of offset; large ones need fewer variants.
        var isSmall = size < 40f;
        var imageSize = isSmall ? MathF.Round(size * 2f) / 2f : size < 160f ? MathF.Round(size) : MathF.Round(size / 4f) * 4f;
        var pen = Vector2.Transform(origin + glyph.Pen, Transform);
        var shift = 0f;
        if (_isSnapped && IsUpright && !isScaled)
        {
            pen.Y = MathF.Round(pen.Y);
            var quarters = MathF.Round(pen.X * 4f) / 4f;
            shift = isSmall ? quarters - MathF.Floor(quarters) : 0f;
            pen.X = isSmall ? MathF.Floor(quarters) : MathF.Round(pen.X);
        }

        var image = atlas.Glyph(glyph.Font, glyph.Glyph, imageSize, shift, MathF.Round(outline * scale * 2f) / 2f);
        if (image.Page is null)
        {
            return;
        }

        var toList = Transform;
        toList.Translation = default;
        toList *= 1f / scale * (isSmall ? 1f : size / imageSize);
        var right = Vector2.TransformNormal(new Vector2(image.Size.X, 0f), toList);
        var down = Vector2.TransformNormal(new Vector2(0f, -image.Size.Y), toList);
        var corner = pen + Vector2.TransformNormal(new Vector2(image.Corner.X, -image.Corner.Y), toList);
        Reserve(4, 6);
        var packed = Fade(color);
        var uv = image.Uv;
        _vertices[0] = new UiVertex(corner, uv.Min, packed, Tone);
        _vertices[1] = new UiVertex(corner + right, new Vector2(uv.Right, uv.Y), packed, Tone);
        _vertices[2] = new UiVertex(corner + right + down, uv.Max, packed, Tone);
        _vertices[3] = new UiVertex(corner + down, new Vector2(uv.X, uv.Top), packed, Tone);
        Triangle(Triangle(0, 0, 1, 2), 0, 2, 3);
        Submit(image.Page, 4, 6);
    }

    private void Polygon(ReadOnlySpan<Vector2> points, UvMapping mapping, Color color)
    {
        if (points.Length < 3)
        {
            return;
        }

        Reserve(points.Length, points.Length * 3);
        var even = Fade(color);
        for (var i = 0; i < points.Length; i++)
        {
            var tint = TintEnd is var (end, over) ? Fade(Color.Lerp(color, end, (points[i].X - over.X) / over.Width)) : even;
            SetVertex(i, points[i], mapping.At(points[i]), tint);
        }

        var index = 0;
        for (var i = 1; i + 1 < points.Length; i++)
        {
            index = Triangle(index, 0, i, i + 1);
        }

        Submit(mapping.Texture, points.Length, index);
    }

    /// <summary>Maps a sprite onto an area; a vector sprite's feathered edge lies outside it.</summary>
    /// <param name="sprite">What is drawn.</param>
    /// <param name="area">Where, in whole pixels if possible.</param>
    /// <param name="exactSize">Before rounding, which turns out differently in each frame of an element that grows or moves.</param>
    private UvMapping UvMappingOf(Sprite sprite, Rect area, Vector2 exactSize)
    {
        switch (sprite)
        {
            case VectorSprite shape:
                var scale = RasterScale;
                if (scale != Scale && MathF.Max(exactSize.X, exactSize.Y) * CanvasScale >= LargeSprite)
                {
                    // Rasterizing what grows or flies in takes longest at its last few steps.
                    scale = CanvasScale * MathF.Pow(2f, MathF.Min(MathF.Ceiling(MathF.Log2(scale / CanvasScale)), 0f));
                }

                var size = (scale == Scale ? area.Size : exactSize) * scale;
                var image = atlas.Sprite(shape, (int)MathF.Round(size.X), (int)MathF.Round(size.Y));
                var margin = area.Size / (image.Size - new Vector2(AtlasRegion.Margin * 2f)) * AtlasRegion.Margin;
                return Over(image.Page!, image.Uv, Rect.Between(area.Min - margin, area.Max + margin));
            case TextureSprite textured:
                return Over(textured.Texture, textured.Region, area);
            default:
                throw new NotSupportedException($"The sprite '{sprite}' is of an unknown kind.");
        }

        static UvMapping Over(Texture texture, Rect uv, Rect area)
        {
            var perUnit = new Vector2(uv.Width, -uv.Height) / area.Size;
            return new UvMapping(texture, new Vector2(uv.X, uv.Top) - area.Min * perUnit, perUnit);
        }
    }

    private UvMapping WhiteUvMapping()
    {
        var last = _list.Batches.Length > 0 ? _list.Batches[^1].Texture : null;
        return new UvMapping(last is not null && atlas.IsPage(last) ? last : atlas.Page, TextureAtlas.White, default);
    }

    private Rect Snap(Rect area)
    {
        if (!_isSnapped || !IsUpright)
        {
            return area;
        }

        Vector2 scale = new(Transform.M11, Transform.M22), move = Transform.Translation;
        var min = Round(area.Min * scale + move);
        var max = Round(area.Max * scale + move);
        return Rect.Between((min - move) / scale, (max - move) / scale);

        static Vector2 Round(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));
    }

    private static Vector2 Skewed(Vector2 point, Rect area, float slant) => new(point.X + (point.Y - area.Center.Y) * slant, point.Y);

    /// <summary>Unit vectors along a quarter circle.</summary>
    private static Vector2[] CreateArc(int steps) => [.. Enumerable.Range(0, steps + 1).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.PI / 2f * i / Math.Max(steps, 1));
        return new Vector2(cos, sin);
    })];

    private static Vector2 Rotated(Vector2 direction, int quarters) => quarters switch
    {
        0 => direction,
        1 => new Vector2(-direction.Y, direction.X),
        2 => -direction,
        _ => new Vector2(direction.Y, -direction.X),
    };

    private Rgba Fade(Color color) => color with { A = color.A * Opacity };

    private void SetVertex(int vertex, Vector2 point, Vector2 uv, Rgba color) =>
        _vertices[vertex] = new UiVertex(Vector2.Transform(point, Transform), uv, color, Tone);

    private int Triangle(int index, int a, int b, int c)
    {
        _indices[index] = (ushort)a;
        _indices[index + 1] = (ushort)b;
        _indices[index + 2] = (ushort)c;
        return index + 3;
    }

    private void Reserve(int vertices, int indices)
    {
        if (_vertices.Length < vertices)
        {
            _vertices = new UiVertex[vertices * 2];
        }

        if (_indices.Length < indices)
        {
            _indices = new ushort[indices * 2];
        }
    }

    private void Submit(Texture texture, int vertexCount, int indexCount)
    {
        var vertices = _vertices.AsSpan(0, vertexCount);
        var indices = _indices.AsSpan(0, indexCount);
        if (Clip is { } clip)
        {
            Vector2 min = vertices[0].Position, max = min;
            foreach (ref readonly var vertex in vertices)
            {
                min = Vector2.Min(min, vertex.Position);
                max = Vector2.Max(max, vertex.Position);
            }

            var bounds = Rect.Between(min, max);
            if (!clip.Contains(bounds))
            {
                if (clip.Overlaps(bounds))
                {
                    TriangleClipper.Clip(_list, texture, vertices, indices, clip);
                }

                return;
            }
        }

        _list.Append(texture, vertexCount, indexCount, out var newVertices, out var newIndices, out var offset);
        vertices.CopyTo(newVertices);
        for (var i = 0; i < indices.Length; i++)
        {
            newIndices[i] = (ushort)(indices[i] + offset);
        }
    }
}
