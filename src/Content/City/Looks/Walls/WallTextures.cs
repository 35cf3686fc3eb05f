using Skyline.Content.City.Planning;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Walls;

/// <summary>Generates a wall texture per facade type, each holding four by four slightly different bays.</summary>
internal static class WallTextures
{
    public const int CellsAcross = 4;

    /// <summary>Generates all textures in parallel.</summary>
    public static IReadOnlyDictionary<Facade, Texture> PaintAll() =>
        Enum.GetValues<Facade>().AsParallel().Select(static f => (f, Paint(f))).ToDictionary(static p => p.f, static p => p.Item2);

    private static Texture Paint(Facade facade)
    {
        // Facades without fine lines get by with half the resolution.
        var pixels = facade is Facade.Decks or Facade.Frame or Facade.Lattice or Facade.Glass or Facade.GreenGlass or Facade.AmberGlass
            ? 128
            : 256;
        var painter = new TexturePainter(new Texture(facade.ToString(), CellsAcross * pixels, CellsAcross * pixels));
        var random = new Random((int)facade * 97 + 5);
        for (var row = 0; row < CellsAcross; row++)
        {
            for (var column = 0; column < CellsAcross; column++)
            {
                var cell = new FacadeCell(painter, column, row, pixels, random);
                if (facade >= Facade.Lobby)
                {
                    GroundFloorPainter.Paint(facade, cell, row, column);
                }
                else
                {
                    UpperFloorPainter.Paint(facade, cell);
                }
            }
        }

        return painter.Texture;
    }
}
