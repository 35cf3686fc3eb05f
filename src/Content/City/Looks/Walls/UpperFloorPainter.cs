using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Looks.Walls;

/// <summary>Paints one bay of an upper storey.</summary>
internal static class UpperFloorPainter
{
    private const float Wall = FacadeCell.WallTone;

    private static readonly Color WhiteFrame = FacadeCell.Tone(0.95f, 0.6f);
    private static readonly Color Sandstone = new(0.82f, 0.74f, 0.62f, 0.6f);
    private static readonly Color Brass = new(0.8f, 0.62f, 0.3f, 0.6f);
    private static readonly Color DarkFrame = new(0.2f, 0.22f, 0.26f, 0.7f);
    private static readonly Color Netting = new(0.12f, 0.32f, 0.31f, 0.5f);
    private static readonly Color FreshBrick = new(0.42f, 0.27f, 0.22f, 0.5f);

    public static void Paint(Facade facade, FacadeCell cell)
    {
        switch (facade)
        {
            case Facade.Glass:
                Curtain(cell, new Color(0.16f, 0.42f, 0.74f));
                break;
            case Facade.GreenGlass:
                Curtain(cell, new Color(0.13f, 0.48f, 0.47f));
                break;
            case Facade.AmberGlass:
                Curtain(cell, new Color(0.66f, 0.43f, 0.2f));
                break;
            case Facade.Stone:
                Stone(cell);
                break;
            case Facade.Ribs:
                Ribs(cell);
                break;
            case Facade.Bands:
                Bands(cell);
                break;
            case Facade.Brick:
                cell.Masonry(40, 12, Wall, 0.22f, 0.8f).Piers(WallDimensions.Of(facade).Pier);
                cell.Rectangle(0.14f, 0.06f, 0.72f, 0.06f, Sandstone).Rectangle(0.46f, 0.035f, 0.08f, 0.09f, Sandstone * 1.1f);
                cell.Window(0.17f, 0.14f, 0.66f, 0.68f, 4, 4, DarkFrame);
                break;
            case Facade.Balconies:
                Balconies(cell);
                break;
            case Facade.Decks:
                cell.Fill(FacadeCell.Tone(Wall)).Gradient(0.04f, 0f, 0.92f, 0.62f, FacadeCell.Tone(0.12f), FacadeCell.Tone(0.3f));
                cell.Rectangle(0f, 0.62f, 1f, 0.02f, FacadeCell.Tone(1f))
                    .Gradient(0f, 0.92f, 1f, 0.08f, FacadeCell.Tone(0.72f), FacadeCell.Tone(0.5f));
                break;
            case Facade.Frame:
                Frame(cell);
                break;
            case Facade.Plaster:
                Plaster(cell);
                break;
            case Facade.Tenement:
                cell.Masonry(42, 12, Wall, 0.2f, 0.8f);
                cell.Rectangle(0.2f, 0.11f, 0.6f, 0.06f, Sandstone).Window(0.24f, 0.18f, 0.52f, 0.6f, 1, 2, WhiteFrame);
                break;
            case Facade.Lattice:
                Lattice(cell);
                break;
        }
    }

    private static void Curtain(FacadeCell cell, Color glass)
    {
        cell.Glass(0f, 0f, 1f, 0.76f, glass * (0.92f + cell.Random.NextSingle() * 0.16f)).Recess(0.03f, 0f, 0.97f, 0.76f);
        cell.Gradient(0f, 0.76f, 1f, 0.24f, (glass * 0.62f).WithAlpha(0.42f), (glass * 0.8f).WithAlpha(0.42f));
        cell.Rectangle(0f, 0.75f, 1f, 0.016f, FacadeCell.Tone(0.8f)).Rectangle(0f, 0.984f, 1f, 0.016f, FacadeCell.Tone(0.8f));
        cell.Rectangle(0.494f, 0f, 0.012f, 1f, FacadeCell.Tone(0.6f)).Piers(WallDimensions.Of(Facade.Glass).Pier);
    }

    private static void Stone(FacadeCell cell)
    {
        cell.Masonry(8, 3, Wall, 0.07f, 0.86f).Piers(WallDimensions.Of(Facade.Stone).Pier);
        cell.Rectangle(0.19f, 0.07f, 0.62f, 0.07f, FacadeCell.Tone(0.99f)).Rectangle(0.46f, 0.04f, 0.08f, 0.1f, FacadeCell.Tone(0.9f));
        cell.Window(0.24f, 0.17f, 0.52f, 0.6f, 2, 2, WhiteFrame);
        for (var i = -1; i <= 1; i++)
        {
            cell.Diamond(0.5f + i * 0.16f, 0.935f, 0.04f, FacadeCell.Tone(0.62f))
                .Diamond(0.5f + i * 0.16f, 0.928f, 0.03f, FacadeCell.Tone(0.98f));
        }
    }

    private static void Ribs(FacadeCell cell)
    {
        cell.Pane(0.13f, 0f, 0.74f, 0.72f).Rectangle(0.49f, 0f, 0.02f, 0.72f, DarkFrame).Rectangle(0f, 0.2f, 1f, 0.014f, DarkFrame);
        cell.Recess(0.15f, 0f, 0.72f, 0.72f).Gradient(0f, 0.72f, 1f, 0.28f, FacadeCell.Tone(0.6f), FacadeCell.Tone(0.7f));
        cell.Rectangle(0f, 0.72f, 1f, 0.025f, FacadeCell.Tone(0.92f)).Rectangle(0f, 0.745f, 1f, 0.02f, FacadeCell.Tone(0.42f));
        for (var i = 0; i < 9; i++)
        {
            cell.Rectangle(0.2f + i * 0.072f, 0.8f, 0.024f, 0.15f, FacadeCell.Tone(0.5f));
        }

        cell.Diamond(0.5f, 0.88f, 0.095f, FacadeCell.Tone(0.42f)).Diamond(0.5f, 0.872f, 0.08f, Brass)
            .Diamond(0.5f, 0.872f, 0.035f, Brass * 0.6f);
        cell.Piers(WallDimensions.Of(Facade.Ribs).Pier);
    }

    private static void Bands(FacadeCell cell)
    {
        cell.Masonry(10, 6, Wall * 1.05f, 0.05f, 0.9f);
        for (var i = 0; i < 3; i++)
        {
            cell.Pane(i / 3f, 0.2f, 1f / 3f, 0.48f).Rectangle(i / 3f, 0.2f, 0.014f, 0.48f, DarkFrame);
        }

        cell.Recess(0f, 0.2f, 1f, 0.48f).Rectangle(0f, 0.68f, 1f, 0.035f, FacadeCell.Tone(1f));
        cell.Gradient(0f, 0.715f, 1f, 0.05f, FacadeCell.Tone(0.55f), FacadeCell.Tone(Wall));
    }

    private static void Balconies(FacadeCell cell)
    {
        cell.Fill(FacadeCell.Tone(Wall));
        cell.Gradient(0.08f, 0f, 0.84f, 0.16f, FacadeCell.Tone(0.5f), FacadeCell.Tone(Wall));
        cell.Window(0.14f, 0.14f, 0.44f, 0.74f, 2, 1, WhiteFrame, hasSill: false).Window(0.66f, 0.2f, 0.2f, 0.4f, 1, 2, WhiteFrame);
        if (cell.Random.NextSingle() < 0.3f)
        {
            cell.Rectangle(0.64f, 0.68f, 0.24f, 0.09f, new Color(0.2f, 0.42f, 0.2f, 0.5f))
                .Rectangle(0.64f, 0.77f, 0.24f, 0.03f, new Color(0.5f, 0.3f, 0.2f, 0.5f));
        }

        cell.Rectangle(0f, 0.6f, 0.62f, 0.02f, FacadeCell.Tone(0.25f, 0.8f));
        for (var i = 0; i < 14; i++)
        {
            cell.Rectangle(i * 0.0443f + 0.004f, 0.62f, 0.01f, 0.32f, FacadeCell.Tone(0.28f, 0.8f));
        }

        cell.Rectangle(0f, 0.94f, 0.62f, 0.06f, FacadeCell.Tone(1f));
    }

    /// <summary>A building site: most bays are hung with netting or bricked up, so that a long front isn't one dark wall.</summary>
    private static void Frame(FacadeCell cell)
    {
        cell.Gradient(0f, 0f, 1f, 1f, FacadeCell.Tone(0.30f), FacadeCell.Tone(0.46f));
        switch (cell.Random.Next(5))
        {
            case 0 or 1:
                cell.Gradient(0.12f, 0f, 0.88f, 0.9f, Netting, Netting * 1.35f);
                break;
            case 2:
                cell.Gradient(0.12f, 0f, 0.88f, 0.6f, FreshBrick, FreshBrick * 1.25f);
                break;
        }

        cell.Rectangle(0f, 0f, 0.09f, 1f, FacadeCell.Tone(0.8f)).Rectangle(0.09f, 0f, 0.03f, 1f, FacadeCell.Tone(0.5f));
        cell.Rectangle(0f, 0.9f, 1f, 0.1f, FacadeCell.Tone(0.95f))
            .Rectangle(0f, 0.55f, 1f, 0.015f, new Color(1f, 0.62f, 0.2f, 0.3f));
    }

    private static void Plaster(FacadeCell cell)
    {
        cell.Fill(FacadeCell.Tone(Wall)).Gradient(0f, 0f, 1f, 0.08f, FacadeCell.Tone(Wall * 0.7f), FacadeCell.Tone(Wall));
        var shutter = cell.Random.NextSingle() < 0.5f ? new Color(0.16f, 0.36f, 0.34f, 0.5f) : new Color(0.42f, 0.16f, 0.12f, 0.5f);
        cell.Window(0.29f, 0.2f, 0.42f, 0.58f, 2, 3, WhiteFrame);
        foreach (var x in new[] { 0.1f, 0.73f })
        {
            cell.Rectangle(x, 0.19f, 0.17f, 0.61f, shutter);
            for (var y = 0.22f; y < 0.76f; y += 0.045f)
            {
                cell.Rectangle(x + 0.02f, y, 0.13f, 0.015f, shutter * 0.6f);
            }
        }

        cell.Rectangle(0f, 0.95f, 1f, 0.03f, FacadeCell.Tone(1f)).Rectangle(0f, 0.98f, 1f, 0.02f, FacadeCell.Tone(0.55f));
    }

    private static void Lattice(FacadeCell cell)
    {
        var post = new Color(0.42f, 0.12f, 0.08f, 0.6f);
        cell.Fill(FacadeCell.Tone(Wall)).Rectangle(0f, 0f, 0.07f, 1f, post).Rectangle(0.93f, 0f, 0.07f, 1f, post);
        cell.Rectangle(0f, 0f, 1f, 0.1f, post).Rectangle(0f, 0.1f, 1f, 0.025f, new Color(0.86f, 0.66f, 0.3f, 0.5f));
        cell.Gradient(0.1f, 0.16f, 0.8f, 0.56f, new Color(0.72f, 0.56f, 0.36f, 0.3f), new Color(0.56f, 0.4f, 0.25f, 0.3f));
        for (var i = 0; i <= 8; i++)
        {
            cell.Rectangle(0.1f + i * 0.0975f, 0.16f, 0.02f, 0.56f, post);
        }

        for (var i = 0; i <= 5; i++)
        {
            cell.Rectangle(0.1f, 0.16f + i * 0.108f, 0.8f, 0.02f, post);
        }

        cell.Rectangle(0f, 0.92f, 1f, 0.08f, post);
    }
}
