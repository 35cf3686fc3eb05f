using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Debugging;

/// <summary>A line drawn over the world, until a moment of unscaled time.</summary>
public readonly record struct DebugLine(Vector3 From, Vector3 To, Color Color, double Until);
