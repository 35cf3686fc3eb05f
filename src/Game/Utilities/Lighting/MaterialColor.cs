using Skyline.Engine.Numerics;

namespace Skyline.Utilities.Lighting;

/// <summary>A colour that a material takes, by the name of the value.</summary>
public readonly record struct MaterialColor(string ColorField, Color Color);
