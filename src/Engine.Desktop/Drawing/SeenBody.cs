using Skyline.Engine.Drawing;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>A body that a view sees, as it is bent in this frame.</summary>
internal readonly record struct SeenBody(SkinnedRenderer Renderer, BentBody Body, float Distance);
