namespace Skyline.Utilities.Lighting;

/// <summary>A named float property of a material.</summary>
public readonly record struct MaterialFloat(string FloatField, float Value);
