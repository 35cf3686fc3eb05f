/*
 * Adjusts signed-distance volumes and reads a surface colour back from them. The modifiers return
 * changed copies, so they chain and the volume they start from stays as it was. ColorAt then runs
 * over the finished array, and volumes without a colour have no say in it.
 */
using System.Runtime.CompilerServices;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>Short modifiers for the volumes of a design.</summary>
internal static class VolumeExtensions
{
    public static SdfVolume Colored(this SdfVolume volume, Color color) => volume with { Color = color };

    public static IEnumerable<SdfVolume> Colored(this IEnumerable<SdfVolume> volumes, Color color) => volumes.Select(v => v.Colored(color));

    public static SdfVolume BothSides(this SdfVolume volume) => volume with { IsMirrored = true };

    public static SdfVolume Smooth(this SdfVolume volume, float radius) => volume with { Blend = radius };

    /// <summary>
    /// Also empties the bones, so a SkinnedTo earlier in the chain is lost.
    /// </summary>
    public static SdfVolume Carving(this SdfVolume volume) => volume with { Operation = CsgOperation.Subtract, Bones = [] };

    public static SdfVolume Clipping(this SdfVolume volume) => volume with { Operation = CsgOperation.Intersect, Bones = [] };

    public static SdfVolume SkinnedTo(this SdfVolume volume, params HumanBone[] bones) => volume with { Bones = bones };

    /// <summary>The colour of the nearest coloured volume, with an ink line where two colours meet.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static Color ColorAt(this SdfVolume[] volumes, PaintPoint point)
    {
        var (color, other, nearest, second) = (Color.Black, Color.Black, float.MaxValue, float.MaxValue);
        foreach (var volume in volumes)
        {
            if (volume.Color is not { } own)
            {
                continue;
            }

            var distance = volume.Distance(point.Position);
            // Deep inside a cutting volume the distance is strongly negative and would win
            // everywhere; the absolute value lets its colour count only near its surface.
            distance = volume.Operation == CsgOperation.Union ? distance : MathF.Abs(distance);
            // The old leader becomes runner-up only if its colour differs. Red at 0.3, red at 0.1
            // and blue at 0.2 end as red 0.1 against blue 0.2.
            if (distance < nearest)
            {
                (other, second) = own == color ? (other, second) : (color, nearest);
                color = own;
                nearest = distance;
            }
            else if (distance < second && own != color)
            {
                other = own;
                second = distance;
            }
        }

        // With fewer than two colours there is no border to ink.
        return second == float.MaxValue ? color : point.Inked(other, color, (nearest - second) * 0.5f);
    }
}
