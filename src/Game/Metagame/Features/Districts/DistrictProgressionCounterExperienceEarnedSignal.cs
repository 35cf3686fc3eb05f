using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Districts;

/// <summary>Something that a district counts earned experience.</summary>
public readonly record struct DistrictProgressionCounterExperienceEarnedSignal(
    DistrictId DistrictId, int ExperienceEarned, ProgressionCounterId ProgressionCounterId);
