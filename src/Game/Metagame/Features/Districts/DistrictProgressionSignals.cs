using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Districts;

/// <summary>Something that a district counts earned experience.</summary>
public readonly record struct DistrictProgressionCounterExperienceEarnedSignal(
    DistrictId DistrictId, int ExperienceEarned, ProgressionCounterId ProgressionCounterId);

/// <summary>The experience of a district changed.</summary>
public readonly record struct DistrictProgressionExperienceChangedSignal(
    DistrictId DistrictId, int OldExperience, int NewExperience, ProgressionCounterId ProgressionCounterId);

/// <summary>The progression of a district rose to another level.</summary>
public readonly record struct DistrictProgressionLevelChangedSignal(
    DistrictId DistrictId, int OldLevel, int NewLevel, ProgressionCounterId ProgressionCounterId);

/// <summary>The player collected what a level of a district gives.</summary>
public readonly record struct DistrictProgressionRewardCollectedSignal(DistrictId DistrictId, int Level, IContent Reward);
