using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Showroom.Street;

/// <summary>A material for house fronts, with the height of its storeys and the width of its bays in metres.</summary>
public sealed record FacadeMaterial(Material Material, float Storey, float Bay)
{
    /// <summary>Per-instance shader parameters; the seed offsets the window pattern.</summary>
    public Vector4 Parameters(int seed) => new(Storey, Bay, seed % 4, seed / 4 % 4);
}
