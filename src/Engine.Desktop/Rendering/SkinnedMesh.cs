using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The range of a skinned mesh in the frame's vertex buffer, and the bounds of these vertices.</summary>
internal readonly record struct SkinnedMesh(Mesh Mesh, int FirstPoint, Bounds Bounds);
