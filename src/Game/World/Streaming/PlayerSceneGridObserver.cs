using System.Numerics;
using Skyline.Units.Player;

namespace Skyline.World.Streaming;

/// <summary>The player's position; between two heroes the last one, and before the first a point outside every grid.</summary>
public sealed class PlayerSceneGridObserver(IPlayerProvider playerProvider) : ISceneGridObserver
{
    private Vector3 _last = new(float.PositiveInfinity);

    public Vector3 Position => _last = playerProvider.IsPlayerExist ? playerProvider.Player!.Body.Position : _last;
}
