using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Missions.Phases;
using Skyline.Units.Player;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds while the player is within so many metres of a spawn point; never for an unknown point.</summary>
public sealed class IsPlayerInRangeToPointCondition(SpawnPointId pointId, float distance) : TutorialCondition
{
    private ISpawnPointsProvider _points = null!;
    private IPlayerProvider _players = null!;

    [Inject]
    public void Construct(ISpawnPointsProvider points, IPlayerProvider players)
    {
        _points = points;
        _players = players;
    }

    protected override bool Check()
    {
        try
        {
            return _players.IsPlayerExist
                && Vector3.DistanceSquared(_points.Get(pointId).Position, _players.Player!.Body.Position) <= distance * distance;
        }
        catch (Exception)
        {
            return false;
        }
    }
}
