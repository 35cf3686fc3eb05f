/*
 * Declares how a saved counter state and a district id become a counter that can consume metrics.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>Makes the counters of districts.</summary>
public interface IDistrictProgressionCounterFactory
{
    IProgressionCounter Create(ProgressionCounterState progressionCounterState, DistrictId districtId);
}
