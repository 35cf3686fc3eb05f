namespace Skyline.Utilities.Collections;

/// <summary>Enum helpers.</summary>
public static class EnumUtil
{
    /// <summary>Sorted by unsigned value.</summary>
    public static T[] GetValues<T>() where T : struct, Enum => Enum.GetValues<T>();
}
