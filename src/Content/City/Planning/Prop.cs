using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A placed prop; Size applies to kinds with a variable length or height.</summary>
public readonly record struct Prop(PropKind Kind, Vector3 Position, float Heading, float Size = 1f, int Variant = 0);
