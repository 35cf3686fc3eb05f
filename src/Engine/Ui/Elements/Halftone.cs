/*
 * Fills the element with a staggered grid of round sprites, each sized by how far it lies along
 * Direction. Paint recomputes every dot from the area it is given, so only the settings and the
 * shared dot sprite outlive a call.
 */
using System.Numerics;
using Skyline.Engine.Ui.Batching;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Engine.Ui.Elements;

/// <summary>A field of printed dots that grow toward one side.</summary>
public sealed class Halftone : Graphic
{
    private const string Circle = "M0 50 A50 50 0 1 1 100 50 A50 50 0 1 1 0 50 Z";

    private static readonly VectorSprite Dot = new VectorSprite("Dot", 100f, 100f).Fill(Circle);

    private float _spacing = 18f;
    private Vector2 _direction = -Vector2.UnitY;
    private float _reach = 1f;

    public Halftone() => IsHitTestable = false;

    /// <summary>The distance of two rows of dots.</summary>
    public float Spacing
    {
        get => _spacing;
        set => SetVisual(ref _spacing, value);
    }

    /// <summary>The direction in which the dots grow.</summary>
    public Vector2 Direction
    {
        get => _direction;
        set => SetVisual(ref _direction, value);
    }

    /// <summary>The fraction of the element that the dots cover.</summary>
    public float Reach
    {
        get => _reach;
        set => SetVisual(ref _reach, value);
    }

    protected internal override void Paint(UiPainter brush, Rect area)
    {
        var direction = _direction / MathF.Max(_direction.Length(), 0.001f);
        // The area's extent along the direction, which makes share below run from 0 at one side to
        // 1 at the opposite one.
        var length = MathF.Abs(direction.X) * area.Width + MathF.Abs(direction.Y) * area.Height;
        var row = 0;
        for (var y = area.Y; y <= area.Top; y += _spacing * 0.5f, row++)
        {
            // Odd rows start half a spacing further right, which staggers the dots.
            for (var x = area.X + (row % 2) * _spacing * 0.5f; x <= area.Right; x += _spacing)
            {
                var share = Vector2.Dot(new Vector2(x, y) - area.Center, direction) / length + 0.5f;
                // With a reach of 0.5, size is zero at share 0.5 and 0.62 of the spacing at share
                // 1; the check below also drops the negative sizes before that.
                var size = _spacing * 0.62f * (share - 1f + _reach) / _reach;
                if (size > _spacing * 0.06f)
                {
                    brush.Sprite(new Rect(x - size / 2f, y - size / 2f, size, size), Dot, Color);
                }
            }
        }
    }
}
