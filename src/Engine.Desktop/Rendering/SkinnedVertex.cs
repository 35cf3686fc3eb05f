using System.Numerics;
using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A vertex in world space, after skinning.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct SkinnedVertex
{
    public const int Size = 24;

    public Vector3 Position;
    public Vector3 Normal;
}
