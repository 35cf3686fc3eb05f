namespace Skyline.Content.City.Planning;

/// <summary>Cuts blocks into lots.</summary>
internal sealed class LotDivider(Random random)
{
    private const float AlleyWidth = 6f;

    public void Divide(Block block)
    {
        switch (block.Use)
        {
            case BlockUse.Buildings when block.District == District.Business:
                DivideDowntown(block);
                break;
            case BlockUse.Buildings:
                DivideOldTown(block);
                break;
            case BlockUse.Park:
                PlantPark(block);
                break;
            case BlockUse.Landmark:
                Frame(block, 38f);
                break;
            case BlockUse.Construction:
                Frame(block, 54f);
                break;
            case BlockUse.Temple:
                Frame(block, 15f);
                break;
            default:
                Add(block, LotUse.Square, block.Inner);
                break;
        }
    }

    private static void Add(Block block, LotUse use, Area area) => block.Add(new Lot(block, use, area));

    /// <summary>Lawns with paths between them.</summary>
    private static void PlantPark(Block block)
    {
        const float path = 5f;
        var inner = block.Inner;
        var (columns, rows) = ((int)MathF.Max(2f, inner.Width / 48f), (int)MathF.Max(2f, inner.Depth / 48f));
        var (width, depth) = ((inner.Width - path * (columns - 1)) / columns, (inner.Depth - path * (rows - 1)) / rows);
        for (var row = 0; row < rows; row++)
        {
            var south = inner.MinZ + row * (depth + path);
            var north = row + 1 == rows ? inner.MaxZ : south + depth;
            for (var column = 0; column < columns; column++)
            {
                var west = inner.MinX + column * (width + path);
                var east = column + 1 == columns ? inner.MaxX : west + width;
                Add(block, LotUse.Garden, new Area(west, south, east, north));
                if (column + 1 < columns)
                {
                    Add(block, LotUse.Square, new Area(east, south, west + width + path, north));
                }
            }

            if (row + 1 < rows)
            {
                Add(block, LotUse.Square, inner with { MinZ = north, MaxZ = south + depth + path });
            }
        }
    }

    /// <summary>One building amid open ground.</summary>
    private static void Frame(Block block, float size)
    {
        var inner = block.Inner;
        var house = Area.Around(inner.Center, size, size);
        Add(block, LotUse.Building, house);
        Add(block, LotUse.Square, inner with { MaxZ = house.MinZ });
        Add(block, LotUse.Square, inner with { MinZ = house.MaxZ });
        Add(block, LotUse.Square, house with { MinX = inner.MinX, MaxX = house.MinX });
        Add(block, LotUse.Square, house with { MinX = house.MaxX, MaxX = inner.MaxX });
    }

    /// <summary>Large lots, some blocks with an alley through their middle.</summary>
    private void DivideDowntown(Block block)
    {
        if (random.NextSingle() < 0.45f)
        {
            SplitByAlley(block, block.Inner, half => Split(block, half, 46f));
        }
        else
        {
            Split(block, block.Inner, 46f);
        }
    }

    /// <summary>Rows of narrow houses on both sides of a cross of alleys.</summary>
    private void DivideOldTown(Block block) => SplitByAlley(block, block.Inner, half =>
        SplitByAlley(block, half, quarter => Split(block, quarter, 24f)));

    private void SplitByAlley(Block block, Area area, Action<Area> divideHalf)
    {
        var (first, second) = area.Split(0.42f + random.NextSingle() * 0.16f, AlleyWidth);
        var alley = area.Width >= area.Depth
            ? area with { MinX = first.MaxX, MaxX = second.MinX }
            : area with { MinZ = first.MaxZ, MaxZ = second.MinZ };
        Add(block, LotUse.Alley, alley);
        divideHalf(first);
        divideHalf(second);
    }

    private void Split(Block block, Area area, float longest)
    {
        if (MathF.Max(area.Width, area.Depth) <= longest)
        {
            Add(block, LotUse.Building, area);
            return;
        }

        var (first, second) = area.Split(0.4f + random.NextSingle() * 0.2f);
        Split(block, first, longest);
        Split(block, second, longest);
    }
}
