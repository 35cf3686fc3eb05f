using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// One shadow cascade: a square of ground in a wrapping map. Each world point is projected along the light onto the ground, where x and z
/// give its texel, so that the shadows of roofs follow texel rows without aliasing.
/// </summary>
internal sealed class ShadowCascade(float width, float mostStretch, int firstRow)
{
    /// <summary>The texels along each side.</summary>
    public const int Side = 3072;

    /// <summary>The first row and column are repeated behind the last, so that texels can be mixed across the wrap.</summary>
    public const int Pixels = Side + 1;

    /// <summary>The square moves by so many texels at a time.</summary>
    private const int Stride = 64;

    private const float Top = 560f;
    private const float Bottom = -40f;

    /// <summary>Depth bias in metres, against shadow acne.</summary>
    private const float DepthBias = 0.08f;

    /// <summary>A sun on the horizon would stretch shadows without end.</summary>
    private const float LowestSun = 0.12f;

    private Matrix4x4 _toGround;
    private TexelArea _held;

    /// <summary>The longer side of a texel, in metres.</summary>
    public float Texel { get; private set; }

    /// <summary>From the world to the square, -0.5 to 0.5 along its sides, and to the depth that the map is compared with.</summary>
    public Matrix4x4 Matrix => ViewOf(_held) * Matrix4x4.CreateScale(0.5f)
        * Matrix4x4.CreateTranslation(0f, 0f, 0.5f - 0.5f * DepthBias / (Top - Bottom));

    /// <summary>Where the square's middle lies in the wrapping map, in sides, counted from the middle of the first texel.</summary>
    public Vector2 Center => (new Vector2(Wrap(_held.MinX), Wrap(_held.MinY)) + new Vector2(Side / 2 - 0.5f)) / Side;

    /// <summary>Invalidates the whole cascade.</summary>
    public void Reset(Vector3 toSun)
    {
        var slide = toSun / MathF.Max(toSun.Y, LowestSun);
        // Texels are stretched until the light runs along their diagonals: then the shadows of upright edges have no stairs either.
        var slant = (MathF.Abs(slide.X) + 1e-6f) / (MathF.Abs(slide.Z) + 1e-6f);
        var stretch = MathF.Sqrt(Math.Clamp(slant, 1f / mostStretch, mostStretch));
        var texel = new Vector2(stretch, 1f / stretch) * (width / Side);
        Texel = MathF.Max(texel.X, texel.Y);
        _held = default;
        _toGround = new Matrix4x4(
            1f / texel.X, 0f, 0f, 0f,
            -slide.X / texel.X, -slide.Z / texel.Y, -1f / (Top - Bottom), 0f,
            0f, 1f / texel.Y, 0f, 0f,
            0f, 0f, Top / (Top - Bottom), 1f);
    }

    /// <summary>Recentres the square and lists the newly covered areas.</summary>
    public void MoveTo(Vector3 position, List<ShadowPatch> gained)
    {
        var middle = Vector3.Transform(position, _toGround) / Stride;
        var next = new TexelArea(-Side / 2, -Side / 2, Side / 2, Side / 2)
            .Moved((int)MathF.Round(middle.X) * Stride, (int)MathF.Round(middle.Y) * Stride);
        var kept = next.Within(_held);
        _held = next;
        if (kept.IsEmpty)
        {
            Split(next, gained);
            return;
        }

        Split(next with { MaxX = kept.MinX }, gained);
        Split(next with { MinX = kept.MaxX }, gained);
        Split(kept with { MinY = next.MinY, MaxY = kept.MinY }, gained);
        Split(kept with { MinY = kept.MaxY, MaxY = next.MaxY }, gained);
    }

    /// <summary>Lists the pieces in which the map holds a part of the ground.</summary>
    public void Split(TexelArea ground, List<ShadowPatch> patches)
    {
        ground = ground.Within(_held);
        for (var y = ground.MinY - Wrap(ground.MinY); y < ground.MaxY && !ground.IsEmpty; y += Side)
        {
            for (var x = ground.MinX - Wrap(ground.MinX); x < ground.MaxX; x += Side)
            {
                var piece = new TexelArea(
                    Math.Max(ground.MinX, x), Math.Max(ground.MinY, y), End(ground.MaxX, x + Side), End(ground.MaxY, y + Side));
                patches.Add(new ShadowPatch(piece, piece.Moved(-x, firstRow - y)));
            }
        }

        static int End(int end, int wrap) => end < wrap ? end : wrap + 1;
    }

    /// <summary>The texels that the shadow of a box can fall on.</summary>
    public TexelArea Under(in Bounds box)
    {
        var shadow = box.Transformed(_toGround);
        return new TexelArea((int)shadow.Min.X - 1, (int)shadow.Min.Y - 1, (int)shadow.Max.X + 2, (int)shadow.Max.Y + 2);
    }

    /// <summary>The view of the sun that shows just this part of the ground.</summary>
    public Matrix4x4 ViewOf(TexelArea ground) => _toGround
        * Matrix4x4.CreateTranslation((ground.MinX + ground.MaxX) * -0.5f, (ground.MinY + ground.MaxY) * -0.5f, 0f)
        * Matrix4x4.CreateScale(2f / ground.Width, 2f / ground.Height, 1f);

    private static int Wrap(int texel) => (texel % Side + Side) % Side;
}
