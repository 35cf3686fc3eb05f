using System.Globalization;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Ui.Kit.Icons;

/// <summary>A stick figure for icons; its joints are given in a 100 × 100 area.</summary>
internal sealed class StickFigure(Vector2 head, params Vector2[][] limbs)
{
    private const float HeadRadius = 9.5f;
    private const float LimbWidth = 10f;

    public static readonly StickFigure Running = new(
        new(63, 17), [new(56, 31), new(46, 56)], [new(56, 33), new(69, 47), new(83, 38)], [new(56, 33), new(38, 37), new(31, 53)],
        [new(46, 56), new(66, 64), new(61, 87)], [new(46, 56), new(35, 74), new(13, 72)]);

    public static readonly StickFigure Hanging = new(
        new(43, 31), [new(41, 47), new(32, 69)], [new(42, 49), new(60, 42), new(68, 20)], [new(41, 49), new(26, 53), new(16, 43)],
        [new(31, 68), new(46, 79), new(40, 95)], [new(31, 68), new(22, 83), new(7, 84)]);

    public static readonly StickFigure Flying = new(
        new(67, 40), [new(52, 47), new(32, 60)], [new(51, 45), new(57, 23), new(80, 17)], [new(52, 48), new(58, 64), new(46, 71)],
        [new(31, 59), new(20, 68), new(6, 76)], [new(31, 59), new(27, 76), new(17, 89)]);

    public static readonly StickFigure Leaping = new(
        new(60, 17), [new(53, 30), new(45, 53)], [new(53, 32), new(68, 27), new(82, 15)], [new(53, 32), new(36, 31), new(24, 20)],
        [new(45, 53), new(65, 53), new(77, 68)], [new(45, 53), new(29, 62), new(10, 56)]);

    public static readonly StickFigure Striking = new(
        new(44, 18), [new(40, 32), new(34, 57)], [new(41, 34), new(60, 33), new(79, 31)], [new(40, 34), new(26, 45), new(38, 50)],
        [new(34, 57), new(50, 68), new(52, 90)], [new(34, 57), new(26, 74), new(11, 88)]);

    public static readonly StickFigure Ducking = new(
        new(35, 39), [new(42, 51), new(58, 64)], [new(42, 52), new(28, 61), new(18, 52)], [new(42, 52), new(44, 70), new(32, 76)],
        [new(58, 64), new(46, 78), new(54, 92)], [new(58, 64), new(76, 73), new(90, 89)]);

    /// <summary>Draws the figure onto a sprite, rotated about the centre.</summary>
    public VectorSprite DrawOn(VectorSprite sprite, float degrees = 0f, Color? color = null)
    {
        var rotation = Matrix3x2.CreateRotation(degrees * MathF.PI / 180f, new Vector2(50f));
        var middle = Vector2.Transform(head, rotation);
        sprite.Stroke(Line([middle, middle + new Vector2(0f, 0.1f)]), HeadRadius * 2f, color);
        foreach (var limb in limbs)
        {
            sprite.Stroke(Line([.. limb.Select(joint => Vector2.Transform(joint, rotation))]), LimbWidth, color);
        }

        return sprite;
    }

    private static string Line(Vector2[] points) =>
        "M" + string.Join(" L", points.Select(point => string.Create(CultureInfo.InvariantCulture, $"{point.X:0.#} {point.Y:0.#}")));
}
