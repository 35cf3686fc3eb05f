namespace Skyline.Storage;

/// <summary>A string per platform.</summary>
public sealed class PlatformString(string phoneA, string phoneB, string desktop) : PlatformType<string>(phoneA, phoneB, desktop);
