using Skyline.Engine.Drawing;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>Where the points of a bent body lie in the frame's buffer.</summary>
internal readonly record struct BentBody(Mesh Mesh, int FirstPoint);
