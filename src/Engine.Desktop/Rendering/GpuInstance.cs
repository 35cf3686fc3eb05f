using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>One copy of a mesh as the shaders read it: the columns of its place, its tint, its parameters.</summary>
[StructLayout(LayoutKind.Sequential)]
internal readonly struct GpuInstance(in Matrix4x4 place, Color tint, Vector4 parameters)
{
    public const int Size = 80;

    /// <summary>Where the plain instance always lies in the frame's buffer.</summary>
    public const int PlainPlace = 0;

    /// <summary>For points that already lie in the world.</summary>
    public static readonly GpuInstance Plain = new(Matrix4x4.Identity, Color.White, Vector4.Zero);

    public readonly Vector4 X = new(place.M11, place.M21, place.M31, place.M41);
    public readonly Vector4 Y = new(place.M12, place.M22, place.M32, place.M42);
    public readonly Vector4 Z = new(place.M13, place.M23, place.M33, place.M43);
    public readonly Vector4 Tint = new(tint.R, tint.G, tint.B, tint.A);
    public readonly Vector4 Parameters = parameters;
}
