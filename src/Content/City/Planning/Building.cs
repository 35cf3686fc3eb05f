namespace Skyline.Content.City.Planning;

/// <summary>A building made of boxes; the last one has the highest roof.</summary>
public sealed record Building(Lot Lot, BuildingKind Kind, IReadOnlyList<Volume> Volumes)
{
    public float Height => Volumes[^1].Top;
}
