namespace Skyline.Storage;

/// <summary>A value for each platform; this build runs on the desktop.</summary>
public class PlatformType<T>(T phoneA, T phoneB, T desktop)
{
    public T PhoneA { get; } = phoneA;

    public T PhoneB { get; } = phoneB;

    public T Desktop { get; } = desktop;

    public T Value => Desktop;
}
