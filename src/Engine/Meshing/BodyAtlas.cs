using System.Numerics;
using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Meshing;

/// <summary>Packs the UV charts of a body into one atlas and bakes textures for it.</summary>
internal sealed class BodyAtlas
{
    private const int Margin = 3;
    private const float Shadow = 0.26f;

    private readonly int _size;
    private readonly Entry[] _entries;

    /// <param name="size">Width and height of the texture.</param>
    /// <param name="charts">Each with its piece index and relative texel density.</param>
    public BodyAtlas(int size, IReadOnlyList<(UvChart Chart, int Piece, float Sharpness)> charts)
    {
        _size = size;
        _entries = [.. charts.Select(c => new Entry(c.Chart, c.Piece, c.Sharpness)).OrderByDescending(e => e.Chart.Size.Y * e.Sharpness)];
        var area = _entries.Sum(e => e.Chart.Size.X * e.Chart.Size.Y * e.Sharpness * e.Sharpness);
        var density = MathF.Sqrt(size * size / area);
        while (!Fits(density))
        {
            density *= 0.97f;
        }
    }

    /// <summary>The texture coordinates of each chart's vertices.</summary>
    public Dictionary<UvChart, Vector2[]> ComputeUvs() => _entries.ToDictionary(
        e => e.Chart, e => Array.ConvertAll(e.Chart.Flat, f => (e.Corner + f * e.Density) / _size));

    public Texture Bake(string name, IReadOnlyList<Func<PaintPoint, Color>> paints)
    {
        var texture = new Texture(name, _size, _size);
        Parallel.ForEach(_entries, entry => new Brush(texture, entry, paints[entry.Piece]).Paint());
        TextureDilation.Fill(texture);
        return texture;
    }

    private bool Fits(float density)
    {
        int x = 0, y = 0, row = 0;
        foreach (var entry in _entries)
        {
            entry.Density = density * entry.Sharpness;
            var (width, height) = (entry.Width, entry.Height);
            if (x + width > _size)
            {
                (x, y, row) = (0, y + row, 0);
            }

            if (y + height > _size || width > _size)
            {
                return false;
            }

            entry.X = x;
            entry.Y = y;
            x += width;
            row = Math.Max(row, height);
        }

        return true;
    }

    private sealed class Entry(UvChart chart, int piece, float sharpness)
    {
        public UvChart Chart => chart;

        public int Piece => piece;

        public float Sharpness => sharpness;

        public float Density { get; set; }

        public int X { get; set; }

        public int Y { get; set; }

        public int Width => (int)MathF.Ceiling(Chart.Size.X * Density) + 2 * Margin;

        public int Height => (int)MathF.Ceiling(Chart.Size.Y * Density) + 2 * Margin;

        public Vector2 Corner => new(X + Margin, Y + Margin);
    }

    /// <summary>Rasterizes one chart; charts don't overlap, so they bake in parallel.</summary>
    private sealed class Brush(Texture texture, Entry entry, Func<PaintPoint, Color> paint)
    {
        private readonly bool[] _isPainted = new bool[entry.Width * entry.Height];
        private readonly int _width = entry.Width;
        private readonly int _height = entry.Height;

        public void Paint()
        {
            var triangles = entry.Chart.Triangles;
            for (var t = 0; t < triangles.Length; t += 3)
            {
                Paint(triangles[t], triangles[t + 1], triangles[t + 2]);
            }

            for (var i = 0; i < Margin; i++)
            {
                Spread();
            }
        }

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        private void Paint(int a, int b, int c)
        {
            Vector2 pa = Texel(a), pb = Texel(b), pc = Texel(c);
            var area = Cross(pb - pa, pc - pa);
            var (min, max) = (Vector2.Min(pa, Vector2.Min(pb, pc)), Vector2.Max(pa, Vector2.Max(pb, pc)));
            for (var y = (int)min.Y; y <= (int)max.Y; y++)
            {
                for (var x = (int)min.X; x <= (int)max.X; x++)
                {
                    var at = new Vector2(x + 0.5f, y + 0.5f);
                    var (u, v) = (Cross(at - pa, pc - pa) / area, Cross(pb - pa, at - pa) / area);
                    if (u >= -1e-4f && v >= -1e-4f && u + v <= 1f + 1e-4f)
                    {
                        Paint(x, y, a, b, c, u, v);
                    }
                }
            }

            // Sliver triangles miss texel centres.
            PaintEdge(pa, pb, a, b);
            PaintEdge(pb, pc, b, c);
            PaintEdge(pc, pa, c, a);
        }

        private void PaintEdge(Vector2 from, Vector2 to, int a, int b)
        {
            var steps = (int)(Vector2.Distance(from, to) * 2f) + 1;
            for (var i = 0; i <= steps; i++)
            {
                var t = i / (float)steps;
                var at = Vector2.Lerp(from, to, t);
                if (!_isPainted[(int)at.Y * _width + (int)at.X])
                {
                    Paint((int)at.X, (int)at.Y, a, b, b, t, 0f);
                }
            }
        }

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        private void Paint(int x, int y, int a, int b, int c, float u, float v)
        {
            var (chart, mesh) = (entry.Chart, entry.Chart.Mesh);
            var (sa, sb, sc) = (chart.Sources[a], chart.Sources[b], chart.Sources[c]);
            var w = 1f - u - v;
            var point = new PaintPoint(
                mesh.Positions[sa] * w + mesh.Positions[sb] * u + mesh.Positions[sc] * v,
                (mesh.Normals[sa] * w + mesh.Normals[sb] * u + mesh.Normals[sc] * v).Normalized(),
                1f / entry.Density);
            var shade = mesh.Shades[sa] * w + mesh.Shades[sb] * u + mesh.Shades[sc] * v;
            texture[entry.X + x, entry.Y + y] = paint(point) * (1f - Shadow * shade);
            _isPainted[y * _width + x] = true;
        }

        /// <summary>Dilates the chart by one texel, so that filtering doesn't bleed.</summary>
        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        private void Spread()
        {
            var before = (bool[])_isPainted.Clone();
            for (var y = 0; y < _height; y++)
            {
                for (var x = 0; x < _width; x++)
                {
                    if (!before[y * _width + x] && Neighbour(before, x, y) is var (nx, ny))
                    {
                        texture[entry.X + x, entry.Y + y] = texture[entry.X + nx, entry.Y + ny];
                        _isPainted[y * _width + x] = true;
                    }
                }
            }
        }

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        private (int X, int Y)? Neighbour(bool[] painted, int x, int y)
        {
            ReadOnlySpan<(int X, int Y)> steps = [(1, 0), (-1, 0), (0, 1), (0, -1), (1, 1), (-1, -1), (1, -1), (-1, 1)];
            foreach (var step in steps)
            {
                var (nx, ny) = (x + step.X, y + step.Y);
                if (nx >= 0 && ny >= 0 && nx < _width && ny < _height && painted[ny * _width + nx])
                {
                    return (nx, ny);
                }
            }

            return null;
        }

        private Vector2 Texel(int point) => entry.Chart.Flat[point] * entry.Density + new Vector2(Margin);

        private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
    }
}
