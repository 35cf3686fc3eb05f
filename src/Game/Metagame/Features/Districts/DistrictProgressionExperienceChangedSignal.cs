using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Districts;

/// <summary>The experience of a district changed.</summary>
public readonly record struct DistrictProgressionExperienceChangedSignal(
    DistrictId DistrictId, int OldExperience, int NewExperience, ProgressionCounterId ProgressionCounterId);
