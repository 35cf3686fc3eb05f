namespace Skyline.Storage;

/// <summary>A float per platform.</summary>
public sealed class PlatformFloat(float phoneA, float phoneB, float desktop) : PlatformType<float>(phoneA, phoneB, desktop);
