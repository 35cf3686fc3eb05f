using Skyline.Content.City.Planning;

namespace Skyline.Content.City.Looks.Walls;

/// <summary>The dimensions of a facade type, shared by its texture and its geometry.</summary>
/// <param name="Storey">The height of a storey.</param>
/// <param name="Bay">The width of a bay.</param>
/// <param name="Ledges">The storeys between two ledges; 0 has none.</param>
/// <param name="Pier">Width of the pier between two bays, as a fraction of a bay; 0 for no piers.</param>
internal readonly record struct WallDimensions(float Storey, float Bay, int Ledges = 0, float Pier = 0f)
{
    public static WallDimensions Of(Facade facade) => facade switch
    {
        Facade.Glass or Facade.GreenGlass or Facade.AmberGlass => new(3.6f, 3.4f, Pier: 0.05f),
        Facade.Stone => new(3.6f, 3.2f, Ledges: 5, Pier: 0.18f),
        Facade.Ribs => new(3.6f, 3f, Pier: 0.26f),
        Facade.Bands => new(3.5f, 4.2f, Ledges: 4),
        Facade.Brick => new(4.2f, 4.4f, Pier: 0.14f),
        Facade.Balconies => new(3.2f, 4.6f, Ledges: 1),
        Facade.Decks => new(3.2f, 7f, Ledges: 1),
        Facade.Frame => new(4f, 5.5f, Ledges: 1),
        Facade.Plaster => new(3.3f, 3.6f, Ledges: 1),
        Facade.Tenement => new(3.3f, 3f, Ledges: 3),
        Facade.Lattice => new(3.4f, 3.6f, Ledges: 1),
        Facade.Lobby => new(20f, 4.8f, Pier: 0.16f),
        _ => new(20f, 4.8f),
    };

    /// <summary>Walls have whole bays only.</summary>
    public int BaysIn(float length) => Math.Max(1, (int)(length / Bay + 0.5f));

    public int StoreysIn(float height) => Math.Max(1, (int)(height / Storey + 0.5f));
}
