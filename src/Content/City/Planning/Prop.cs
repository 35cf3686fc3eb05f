using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A thing that stands somewhere and looks along its heading; things with a variable length or height have a size.</summary>
public readonly record struct Prop(PropKind Kind, Vector3 Position, float Heading, float Size = 1f, int Variant = 0);
