using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.Streaming.Grid;

/// <summary>Names a cell of the scene grid.</summary>
public sealed class GridCellId(string? text = "") : TextId<GridCellId>(text)
{
    public static explicit operator GridCellId(string? text) => new(text);
}
