using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>Rings that suggest a way to the middle of a mission's place. Those that lie behind the player are hidden.</summary>
internal sealed class RingTrail : Component
{
    private IPlayerProvider _playerProvider = null!;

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

        var distance = Vector3.Distance(_playerProvider.Player!.Body.Position, Object.Position);
        foreach (var ring in Object.Children)
        {
            ring.IsActive = Vector3.Distance(ring.Position, Object.Position) < distance;
        }
    }
}
