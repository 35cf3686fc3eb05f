using System.Runtime.InteropServices;

namespace Skyline.Engine.Ui.Shapes;

/// <summary>Finds stretches of equal pixels, so that a large plain area costs little.</summary>
internal static class Runs
{
    /// <summary>The number of items at the start that equal a value bit by bit.</summary>
    public static int LengthOf<T>(ReadOnlySpan<T> items, T value) where T : unmanaged
    {
        var bits = MemoryMarshal.Cast<T, uint>(items);
        var end = bits.IndexOfAnyExcept(MemoryMarshal.Cast<T, uint>(new ReadOnlySpan<T>(in value))[0]);
        return end < 0 ? items.Length : end;
    }
}
