using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Districts;

/// <summary>The player collected what a level of a district gives.</summary>
public readonly record struct DistrictProgressionRewardCollectedSignal(DistrictId DistrictId, int Level, IContent Reward);
