using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>One instance of a mesh: its transform, tint and shader parameters.</summary>
public readonly record struct Instance(Matrix4x4 Transform, Color Tint, Vector4 Parameters = default);
