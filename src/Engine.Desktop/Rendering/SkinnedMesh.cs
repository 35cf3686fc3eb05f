using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Where the points of a bent body lie in the frame's buffer.</summary>
internal readonly record struct SkinnedMesh(Mesh Mesh, int FirstPoint);
