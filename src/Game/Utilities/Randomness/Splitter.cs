using System.Numerics;

namespace Skyline.Utilities.Randomness;

/// <summary>Cuts the numbers from 0 to 1 into bands; a cut belongs to the band below it.</summary>
public abstract class Splitter
{
    /// <summary>Where the bands are cut, in rising order.</summary>
    public float[] Points { get; set; } = [0f];

    /// <summary>Start and end of a band; zero if there is no such band.</summary>
    public Vector2 GetRange(int elementIndex)
    {
        if (Points.Length == 0 || elementIndex > Points.Length)
        {
            return Vector2.Zero;
        }

        return new Vector2(elementIndex == 0 ? 0f : Points[elementIndex - 1], IndexOnRange(elementIndex) ? Points[elementIndex] : 1f);
    }

    public float GetLength(int elementIndex)
    {
        var range = GetRange(elementIndex);
        return range.Y - range.X;
    }

    /// <summary>The band that a number falls into; the first for a number outside of all.</summary>
    public int GetIndexOfChance(float f)
    {
        for (var index = 0; index <= Points.Length; index++)
        {
            var range = GetRange(index);
            if (f >= range.X && f <= range.Y)
            {
                return index;
            }
        }

        return 0;
    }

    /// <summary>Moves a cut; those it would pass move along.</summary>
    public void UpdatePointValue(int index, float value)
    {
        value = Math.Clamp(value, 0f, 1f);
        Points[index] = value;
        for (var before = index - 1; before >= 0; before--)
        {
            Points[before] = MathF.Min(Points[before], value);
        }

        for (var after = index + 1; after < Points.Length; after++)
        {
            Points[after] = MathF.Max(Points[after], value);
        }
    }

    public bool IndexOnRange(int index) => index >= 0 && index < Points.Length;

    /// <summary>Changes the number of cuts.</summary>
    public abstract void UpdateSize(int newSize);
}
