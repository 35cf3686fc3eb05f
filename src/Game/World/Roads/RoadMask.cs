using Skyline.Utilities.Randomness;

namespace Skyline.World.Roads;

/// <summary>Which lanes of one road are open.</summary>
public sealed record RoadMask(IReadOnlyList<bool> LaneAvailabilityMask)
{
    public bool AnyLaneAvailable { get; } = LaneAvailabilityMask.Contains(true);

    public int RandomAvailableLane
    {
        get
        {
            int[] open = [.. Enumerable.Range(0, LaneAvailabilityMask.Count).Where(IsLaneAvailable)];
            return open[RandomServiceProvider.GetDefault().Range(0, open.Length)];
        }
    }

    public bool IsLaneAvailable(int lane) => lane >= 0 && lane < LaneAvailabilityMask.Count && LaneAvailabilityMask[lane];

    public bool CanChangeLaneTo(int lane) => IsLaneAvailable(lane);

    public RoadMask Subtract(RoadMask roadMask) => new([.. LaneAvailabilityMask.Select((open, i) => open && !roadMask.IsLaneAvailable(i))]);
}
