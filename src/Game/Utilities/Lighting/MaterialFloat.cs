namespace Skyline.Utilities.Lighting;

/// <summary>A number that a material takes, by the name of the value.</summary>
public readonly record struct MaterialFloat(string FloatField, float Value);
