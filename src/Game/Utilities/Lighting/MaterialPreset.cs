namespace Skyline.Utilities.Lighting;

/// <summary>The values that a material takes in the light of a palette.</summary>
public sealed record MaterialPreset(IReadOnlyList<MaterialColor> Colors, IReadOnlyList<MaterialFloat> Floats)
{
    public static MaterialPreset None { get; } = new([], []);
}
