using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;
using Skyline.Units.Props;

namespace Skyline.Content.Missions.Props;

/// <summary>Lets a toll booth fall to pieces before a hero who comes near, as it does when it is hit.</summary>
internal sealed class FlimsyBooth : Component
{
    private const float Distance = 10.5f;

    private IPlayerProvider _playerProvider = null!;

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnFrame()
    {
        if (_playerProvider is { IsPlayerExist: true, Player: { } hero }
            && Vector3.Distance(hero.Body.Position, Object.Position) < Distance)
        {
            Object.Require<BreakableObject>().TakeHit(new DamageObject());
        }
    }
}
