using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Content.Characters.Units;

/// <summary>Has the nearest opponent pointed at when the hero fights and none is in the picture, as after a fall.</summary>
internal sealed class OpponentPointer : Component
{
    /// <summary>Seconds without anybody in the picture.</summary>
    private const float Patience = 0.3f;

    /// <summary>Metres within which an enemy is an opponent.</summary>
    private const float Reach = 25f;

    private IActiveEnemyProvider _enemies = null!;
    private IUnit _hero = null!;
    private float _time;

    [Inject]
    public void Construct(IActiveEnemyProvider enemies) => _enemies = enemies;

    protected override void OnCreated() => _hero = Object.Require<IUnit>();

    protected override void OnAfterCameras()
    {
        var nearest = _hero.State.InBattle.Value ? FindUnseen() : null;
        _time = nearest is null ? 0f : _time + Runtime.Clock.FrameTime;
        if (_time > Patience)
        {
            nearest!.IsEnabled = true;
        }
    }

    /// <summary>The nearest opponent's, or null if any of them is in the picture.</summary>
    private UnseenMarker? FindUnseen()
    {
        var (found, least) = (default(UnseenMarker), Reach);
        foreach (var enemy in _enemies.AliveEnemies)
        {
            if (enemy is not { IsExist: true, IsActive: true } || UnitUtils.DistanceBetweenCenters(_hero, enemy) is not (< Reach and var distance))
            {
                continue;
            }

            var marker = enemy.Body.Transform!.Require<UnseenMarker>();
            if (marker.IsSeen)
            {
                return null;
            }

            (found, least) = distance < least ? (marker, distance) : (found, least);
        }

        return found;
    }
}
