using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A straight way for cars, from its beginning to its end.</summary>
public readonly record struct Lane(Vector3 Input, Vector3 Output);
