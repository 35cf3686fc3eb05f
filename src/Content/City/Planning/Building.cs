namespace Skyline.Content.City.Planning;

/// <summary>A building made of boxes; the last one has the highest roof.</summary>
public sealed record Building(Lot Lot, BuildingKind Kind, IReadOnlyList<Volume> Volumes)
{
    public float Height => Volumes[^1].Top;

    /// <summary>The topmost volume of each outline; it is solid from its top down to the ground.</summary>
    public IEnumerable<Volume> SolidVolumes => Volumes.Where((volume, i) => i + 1 == Volumes.Count || Volumes[i + 1].Area != volume.Area);
}
