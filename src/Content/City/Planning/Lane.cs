using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A straight traffic lane.</summary>
public readonly record struct Lane(Vector3 Input, Vector3 Output);
