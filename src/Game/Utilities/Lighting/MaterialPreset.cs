namespace Skyline.Utilities.Lighting;

/// <summary>A material's property values in one palette.</summary>
public sealed record MaterialPreset(IReadOnlyList<MaterialColor> Colors, IReadOnlyList<MaterialFloat> Floats)
{
    public static MaterialPreset None { get; } = new([], []);
}
