using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Per-instance shader data: transform columns, tint, parameters, the place of the whole thing of which it is a part, and how far all of it
/// opens.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
internal readonly struct GpuInstance(in Matrix4x4 transform, Color tint, Vector4 parameters, Vector3 whole, float opening = 0f)
{
    public const int Size = 96;

    /// <summary>How many vertex attributes it takes.</summary>
    public const int Slots = Size / 16;

    /// <summary>Index of the identity instance in the frame's buffer.</summary>
    public const int IdentityIndex = 0;

    /// <summary>For vertices that are already in world space.</summary>
    public static readonly GpuInstance Identity = new(Matrix4x4.Identity, Color.White, Vector4.Zero, Vector3.Zero);

    public readonly Vector4 X = new(transform.M11, transform.M21, transform.M31, transform.M41);
    public readonly Vector4 Y = new(transform.M12, transform.M22, transform.M32, transform.M42);
    public readonly Vector4 Z = new(transform.M13, transform.M23, transform.M33, transform.M43);
    public readonly Vector4 Tint = new(tint.R, tint.G, tint.B, tint.A);
    public readonly Vector4 Parameters = parameters;
    public readonly Vector4 Whole = new(whole, opening);
}
