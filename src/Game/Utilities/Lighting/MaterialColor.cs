using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Lighting;

/// <summary>A named colour property of a material.</summary>
public readonly record struct MaterialColor(string ColorField, Color Color);
