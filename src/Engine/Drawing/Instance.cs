using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing;

/// <summary>One instance of a mesh: its transform, tint and shader parameters.</summary>
public readonly record struct Instance(Matrix4x4 Place, Color Tint, Vector4 Parameters = default);
