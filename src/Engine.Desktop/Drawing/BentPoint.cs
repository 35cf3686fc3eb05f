using System.Numerics;
using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>A point of a body in the world, after its bones moved it.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct BentPoint
{
    public const int Size = 24;

    public Vector3 Position;
    public Vector3 Normal;
}
