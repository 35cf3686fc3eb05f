namespace Skyline.Utilities.Collections;

/// <summary>Lists enumerations.</summary>
public static class EnumUtil
{
    /// <summary>In the order of their numbers, read without a sign.</summary>
    public static T[] GetValues<T>() where T : struct, Enum => Enum.GetValues<T>();
}
