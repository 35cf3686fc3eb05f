using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Features.Districts;

/// <summary>A gain of experience, as the player is told of it.</summary>
public sealed class ProgressionProgressSnapshot
{
    public required DistrictId DistrictId { get; set; }

    public required ProgressionLevelInfo Before { get; set; }

    public required ProgressionLevelInfo After { get; set; }

    public int ExperienceDifference { get; set; }
}
