using System.Numerics;
using Skyline.World.Roads;

namespace Skyline.World.Cars.States;

/// <summary>Shapes the curve by which a car leaves along one lane and arrives along another.</summary>
public static class CarCurveBuilderUtility
{
    public static void BuildPath(CarState state, RoadLane currentLane, RoadLane nextLane, Vector3 currentPosition, Vector3 targetPosition)
    {
        var reach = Vector3.Distance(currentPosition, targetPosition) / 2f;
        state.TurnPath.Set(
            currentPosition, currentPosition + currentLane.Direction * reach, targetPosition - nextLane.Direction * reach, targetPosition);
    }
}
