using System.Globalization;

namespace Skyline.Utilities.Randomness;

/// <summary>Chooses among authored values, each as often as its band between 0 and 1 is wide.</summary>
public abstract class ValuesSplitter<T> : Splitter
{
    /// <summary>One value for each band: one more than there are cuts.</summary>
    public T[] Values { get; set; } = new T[2];

    /// <summary>The cuts as text, separated by colons.</summary>
    public string SplitterValues
    {
        get => string.Join(':', Points.Select(static point => point.ToString(CultureInfo.InvariantCulture)));
        set
        {
            var parts = value.Split(':');
            UpdateSize(parts.Length);
            Points = Array.ConvertAll(parts, static part => float.Parse(part, CultureInfo.InvariantCulture));
        }
    }

    public T GetValueOfChance(float f) => Values[GetIndexOfChance(f)];

    public T GetRandomValue() => GetValueOfChance(RandomServiceProvider.GetGlobal().Value());

    /// <summary>Keeps what fits; new cuts share the last band evenly.</summary>
    public override void UpdateSize(int newSize)
    {
        var old = Points;
        var kept = Math.Min(old.Length, newSize);
        var start = old.Length == 0 ? 0f : GetRange(old.Length).X;
        var step = (1f - start) / (newSize + 1 - kept);
        Points = [.. old[..kept], .. Enumerable.Range(1, newSize - kept).Select(i => start + step * i)];

        var values = new T[newSize + 1];
        Array.Copy(Values, values, old.Length == 0 ? 0 : Math.Min(Values.Length, kept + 1));
        Values = values;
    }
}
