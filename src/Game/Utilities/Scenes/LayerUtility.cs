using System.Numerics;
using Skyline.Engine.Physics;

namespace Skyline.Utilities.Scenes;

/// <summary>Reads layers out of masks. Layer 31 stands for "no layer".</summary>
public static class LayerUtility
{
    private const int NoLayer = 31;

    /// <summary>The highest layer of a mask.</summary>
    public static int ToLayer(this LayerMask mask) => mask == LayerMask.None ? NoLayer : BitOperations.Log2(mask.Bits);

    public static bool Includes(this LayerMask mask, int layer) => layer != NoLayer && mask.Contains(layer);
}
