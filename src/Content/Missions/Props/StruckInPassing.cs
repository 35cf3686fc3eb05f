using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Controls;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Events;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Props;

/// <summary>Lets a thing be struck in a fight, where the hero's blows turn to the enemies beside it.</summary>
internal sealed class StruckInPassing(IDamagable thing) : Component
{
    /// <summary>From the thing's middle to that of whoever strikes or is struck.</summary>
    private const float Reach = 3.6f;

    /// <summary>From a hero whose player sees it as he begins to strike.</summary>
    private const float ReachInView = 5f;

    /// <summary>Over or under it.</summary>
    private const float Height = 3f;

    private IPlayerProvider _players = null!;
    private IUnit? _hero;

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

    /// <summary>The blow may take him to an enemy some metres away, but he raised his hand here.</summary>
    private void OnSkillStart(SkillStartSignal signal)
    {
        if (signal.Skill is IHasChargesSkill { Family: SkillFamilies.Attack or SkillFamilies.Special }
            && IsNear(signal.Skill.Owner, ReachInView) && Runtime.Cameras.Output.Shows(Object.Position))
        {
            thing.TakeHit(new DamageObject());
        }
    }

    private void OnDamageSend(DamageObject damage)
    {
        if (IsNear(_hero!) || _hero!.Stats.LastAttack.Targets?.Any(IsNear) == true)
        {
            thing.TakeHit(damage);
        }
    }

    private bool IsNear(IUnit unit) => IsNear(unit, Reach);

    private bool IsNear(IUnit unit, float reach) => unit.IsExist && unit.Body.Position - Object.Position is var way
        && way.Flat().Length() < reach && MathF.Abs(way.Y) < Height;
}
