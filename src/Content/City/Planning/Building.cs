namespace Skyline.Content.City.Planning;

/// <summary>A house: boxes upon and beside each other; the last one holds the highest roof.</summary>
public sealed record Building(Lot Lot, BuildingKind Kind, IReadOnlyList<Volume> Volumes)
{
    public float Height => Volumes[^1].Top;
}
