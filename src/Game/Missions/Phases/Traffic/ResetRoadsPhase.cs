using System.Collections;
using Skyline.World.Roads;

namespace Skyline.Missions.Phases.Traffic;

/// <summary>Asks for the roads to be reset.</summary>
public sealed record ResetRoadsPhaseConfig : IPhaseConfig;

/// <summary>Opens all roads to the traffic again, when entered and when cleared.</summary>
public sealed class ResetRoadsPhase(ResetRoadsPhaseConfig config, IRoadsSystemService roads)
    : FunctionPhase<ResetRoadsPhaseConfig>(config)
{
    public override IEnumerator Clear()
    {
        roads.ResetRoads();
        return base.Clear();
    }

    protected override void OnEnter()
    {
        roads.ResetRoads();
        CompletePhase();
    }
}
