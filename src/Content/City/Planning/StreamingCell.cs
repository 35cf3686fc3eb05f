namespace Skyline.Content.City.Planning;

/// <summary>A grid cell with the lane and walkway segments in which cars and pedestrians can spawn.</summary>
public sealed class StreamingCell(Area area)
{
    private readonly List<LaneSpan> _lanes = [];
    private readonly List<WalkSpan> _walks = [];

    public Area Area { get; } = area;

    public IReadOnlyList<LaneSpan> Lanes => _lanes;

    public IReadOnlyList<WalkSpan> Walks => _walks;

    internal void Add(LaneSpan span) => _lanes.Add(span);

    internal void Add(WalkSpan span) => _walks.Add(span);
}
