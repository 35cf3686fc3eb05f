using System.Numerics;
using System.Runtime.InteropServices;

namespace Skyline.Engine.Ui.Batching;

/// <summary>
/// A UI vertex, 24 bytes. The shader multiplies the texel by <see cref="Color"/>, desaturates by the alpha of <see cref="Tone"/>, then adds
/// the tone's colour.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct UiVertex(Vector2 Position, Vector2 Uv, Rgba Color, Rgba Tone);
