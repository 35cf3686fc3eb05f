using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Districts;

/// <summary>The progression of a district rose to another level.</summary>
public readonly record struct DistrictProgressionLevelChangedSignal(
    DistrictId DistrictId, int OldLevel, int NewLevel, ProgressionCounterId ProgressionCounterId);
