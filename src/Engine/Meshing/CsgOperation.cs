namespace Skyline.Engine.Meshing;

/// <summary>How a <see cref="SdfVolume"/> combines with those before it.</summary>
public enum CsgOperation
{
    Union,

    Subtract,

    Intersect,
}
