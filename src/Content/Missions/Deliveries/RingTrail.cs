using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>Rings that suggest a way to the middle of a mission's place. Those that lie behind the player are hidden.</summary>
internal sealed class RingTrail : Component
{
    /// <summary>Metres from a ring within which the player takes it as he passes.</summary>
    private const float Reach = DeliveryAssets.Reach * 2f;

    private IPlayerProvider _playerProvider = null!;

    /// <summary>Of the player from the middle in the last frame.</summary>
    private float _distance;

    public static ITemplate CreateTemplate(params IReadOnlyList<Vector3> way) =>
        DeliveryAssets.CreateRow<RingTrail>(DeliveryAssets.CreateRing(), way);

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnFrame()
    {
        if (!_playerProvider.IsPlayerExist)
        {
            return;
        }

        var player = _playerProvider.Player!.Body.Position;
        var distance = Vector3.Distance(player, Object.Position);
        foreach (var ring in Object.Children)
        {
            var ringDistance = Vector3.Distance(ring.Position, Object.Position);
            ring.IsActive = ringDistance < distance;
            if (!ring.IsActive && ringDistance < _distance && Vector3.Distance(player, ring.Position) <= Reach)
            {
                ring.Require<Checkpoint>().OnReached();
            }
        }

        _distance = distance;
    }
}
