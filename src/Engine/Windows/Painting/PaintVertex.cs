using System.Numerics;
using System.Runtime.InteropServices;

namespace Skyline.Engine.Windows.Painting;

/// <summary>
/// One corner of a painted triangle, 24 bytes. One shader draws everything: the picture's pixel times <see cref="Color"/>,
/// then as much of its colour turned to grey as the alpha of <see cref="Tone"/> says, then the tone's own colour added.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct PaintVertex(Vector2 Position, Vector2 Uv, Rgba Color, Rgba Tone);
