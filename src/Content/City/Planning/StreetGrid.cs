using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Turns the lines of the layout into streets, crossings and the blocks between them.</summary>
internal sealed class StreetGrid
{
    private static readonly int ColumnCount = CityLayout.Columns.Length;
    private static readonly int RowCount = CityLayout.Rows.Length;

    private readonly Crossing?[,] _crossings = new Crossing?[ColumnCount, RowCount];
    private readonly int[,] _places = new int[ColumnCount - 1, RowCount - 1];

    public StreetGrid()
    {
        for (var column = 0; column < ColumnCount - 1; column++)
        {
            for (var row = 0; row < RowCount - 1; row++)
            {
                _places[column, row] = FindPlace(column, row);
            }
        }

        MakeCrossings();
        MakeStreets();
    }

    public List<Crossing> Crossings { get; } = [];

    public List<StreetSection> Streets { get; } = [];

    /// <summary>The blocks between kerbs, each with its index in the layout's named areas if it has one.</summary>
    public IEnumerable<(Area Area, float PavementWidth, int Place, bool IsWest)> Blocks()
    {
        var seen = new HashSet<int>();
        for (var row = 0; row < RowCount - 1; row++)
        {
            for (var column = 0; column < ColumnCount - 1; column++)
            {
                var index = _places[column, row];
                if (column == CityLayout.WestQuay || (index >= 0 && !seen.Add(index)))
                {
                    continue;
                }

                var (columns, rows) = index < 0 ? (1, 1) : (CityLayout.Places[index].Columns, CityLayout.Places[index].Rows);
                var (west, east) = (CityLayout.Columns[column], CityLayout.Columns[column + columns]);
                var (south, north) = (ProfileOf(column, row), ProfileOf(column, row + rows));
                var area = new Area(
                    west.X + west.Profile.RoadWidth * 0.5f, CityLayout.Rows[row].Z + south.RoadWidth * 0.5f,
                    east.X - east.Profile.RoadWidth * 0.5f, CityLayout.Rows[row + rows].Z - north.RoadWidth * 0.5f);
                var isWest = column < CityLayout.WestQuay;
                yield return (area, isWest ? StreetProfile.Street.PavementWidth : StreetProfile.Narrow.PavementWidth, index, isWest);
            }
        }
    }

    private static int FindPlace(int column, int row) => Array.FindIndex(
        CityLayout.Places,
        p => column >= p.Column && column < p.Column + p.Columns && row >= p.Row && row < p.Row + p.Rows);

    /// <summary>The width of a street along x, in the part that begins at a column.</summary>
    private static StreetProfile ProfileOf(int column, int row) =>
        column <= CityLayout.WestQuay ? CityLayout.Rows[row].West : CityLayout.Rows[row].East;

    private bool RunsAlongX(int column, int row)
    {
        if (column < 0 || column >= ColumnCount - 1)
        {
            return false;
        }

        if (column == CityLayout.WestQuay)
        {
            return CityLayout.Rows[row].HasBridge;
        }

        return row == 0 || row == RowCount - 1 || _places[column, row] < 0 || _places[column, row] != _places[column, row - 1];
    }

    private bool RunsAlongZ(int column, int row) => row >= 0 && row < RowCount - 1
        && (column == 0 || column == ColumnCount - 1 || _places[column, row] < 0 || _places[column, row] != _places[column - 1, row]);

    private void MakeCrossings()
    {
        for (var row = 0; row < RowCount; row++)
        {
            for (var column = 0; column < ColumnCount; column++)
            {
                var (west, east) = (RunsAlongX(column - 1, row), RunsAlongX(column, row));
                if ((west || east) && (RunsAlongZ(column, row - 1) || RunsAlongZ(column, row)))
                {
                    var depth = MathF.Max(west ? ProfileOf(column - 1, row).RoadWidth : 0f, east ? ProfileOf(column, row).RoadWidth : 0f);
                    var center = new Vector2(CityLayout.Columns[column].X, CityLayout.Rows[row].Z);
                    var area = Area.Around(center, CityLayout.Columns[column].Profile.RoadWidth, depth);
                    Crossings.Add(_crossings[column, row] = new Crossing(Crossings.Count, area));
                }
            }
        }
    }

    private void MakeStreets()
    {
        for (var row = 0; row < RowCount; row++)
        {
            Crossing? last = null;
            for (var column = 0; column < ColumnCount; column++)
            {
                last = Connect(last, _crossings[column, row], RunsAlongX(column - 1, row), ProfileOf(column - 1, row),
                    column - 1 == CityLayout.WestQuay);
            }
        }

        for (var column = 0; column < ColumnCount; column++)
        {
            Crossing? last = null;
            for (var row = 0; row < RowCount; row++)
            {
                last = Connect(last, _crossings[column, row], RunsAlongZ(column, row - 1), CityLayout.Columns[column].Profile,
                    isBridge: false);
            }
        }
    }

    /// <summary>Ends a street at the next crossing on its line; returns where the following one begins.</summary>
    private Crossing? Connect(Crossing? last, Crossing? next, bool isStreet, StreetProfile profile, bool isBridge)
    {
        if (!isStreet)
        {
            return next;
        }

        if (last is null || next is null)
        {
            return last;
        }

        var street = new StreetSection(Streets.Count, last, next, profile, isBridge);
        Streets.Add(street);
        last.Add(street);
        next.Add(street);
        return next;
    }
}
