using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Events;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Props;

/// <summary>Lets a thing be struck in a fight, where the hero's blows turn to the enemies beside it.</summary>
internal sealed class StruckInPassing(IDamagable thing) : Component
{
    /// <summary>From the thing's middle to that of whoever strikes or is struck.</summary>
    private const float Reach = 3.6f;

    /// <summary>Over or under it.</summary>
    private const float Height = 3f;

    private IPlayerProvider _players = null!;
    private IUnit? _hero;
    private bool _isAimedAt;

    [Inject]
    public void Construct(IPlayerProvider players) => _players = players;

    protected override void OnEnabled()
    {
        _players.OnSpawnPlayer += Follow;
        _players.Subscribe<SkillStartSignal>(OnSkillStart);
        Follow(_players.Player);
    }

    protected override void OnDisabled()
    {
        _players.OnSpawnPlayer -= Follow;
        _players.Unsubscribe<SkillStartSignal>(OnSkillStart);
        Follow(null);
    }

    private void Follow(IUnit? hero)
    {
        if (_hero is not null)
        {
            _hero.CombatManager.OnDamageSend -= OnDamageSend;
        }

        _hero = hero;
        if (_hero is not null)
        {
            _hero.CombatManager.OnDamageSend += OnDamageSend;
        }
    }

    /// <summary>The blow may take him to an enemy some metres away.</summary>
    private void OnSkillStart(SkillStartSignal signal) => _isAimedAt = IsNear(signal.Skill.Owner);

    private void OnDamageSend(DamageObject damage)
    {
        if (_isAimedAt || IsNear(_hero!) || _hero!.Stats.LastAttack.Targets?.Any(IsNear) == true)
        {
            thing.TakeHit(damage);
        }
    }

    private bool IsNear(IUnit unit) => unit.IsExist && unit.Body.Position - Object.Position is var way
        && way.Flat().Length() < Reach && MathF.Abs(way.Y) < Height;
}
