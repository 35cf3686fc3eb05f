using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing;

/// <summary>One of many copies of a mesh: its place, its tint and what its surface wants to know of it.</summary>
public readonly record struct Instance(Matrix4x4 Place, Color Tint, Vector4 Parameters = default);
