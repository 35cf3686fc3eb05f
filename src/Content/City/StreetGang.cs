using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Creation;
using Skyline.Units.Presets;
using Skyline.Utilities.Geometry;

namespace Skyline.Content.City;

/// <summary>A few fighters who go for the hero one at a time. Some time after their defeat others take their corner.</summary>
public sealed class StreetGang(IUnitFactory unitFactory, EnemyGroupId group, Vector3 corner, IReadOnlyList<UnitPreset> kinds)
{
    /// <summary>How far from the middle of the corner each of them waits.</summary>
    private const float Spread = 2.2f;

    /// <summary>Seconds for which a beaten gang stays away at least.</summary>
    private const float Absence = 40f;

    /// <summary>Nobody is seen to appear from so far away.</summary>
    private const float OutOfSight = 120f;

    private const float Sight = 14f;
    private const float Surprise = 2.5f;
    private const float Reach = 0.6f;
    private const float ReachUp = 2f;

    /// <summary>Seconds from one attack to the next: time for a whole combo of the hero's.</summary>
    private const float Pause = 2.6f;

    /// <summary>Seconds until the next one steps in for a fighter who was struck.</summary>
    private const float Relief = 0.6f;

    /// <summary>Those who wait for their turn keep between these gaps, so that the hero is never lost in a knot of them.</summary>
    private const float InnerRing = 2.4f;
    private const float OuterRing = 4.5f;

    private static readonly BotsBrainId Brain = new("Street");

    private readonly List<IUnit> _members = [];
    private int _attacker;
    private float _rest;
    private float _beatenFor;

    public void Tick(IUnit hero, float seconds)
    {
        // One in each frame, because the hero may be in full swing elsewhere.
        if (_members.Count < kinds.Count)
        {
            Join();
        }
        else if (_members.Exists(IsFit))
        {
            Fight(hero, seconds);
        }
        else if ((_beatenFor += seconds) > Absence && Vector3.Distance(hero.Body.Position, corner) > OutOfSight)
        {
            Disband();
        }
    }

    private static bool IsFit(IUnit member) => member.IsExist && !UnitUtils.HasAnyAttribute(member, UnitAttributesUtility.DeadAttributes);

    private void Join()
    {
        var facing = Maths.Euler(0f, 360f * _members.Count / kinds.Count, 0f);
        var place = corner - Vector3.Transform(Maths.Forward * Spread, facing);
        var member = unitFactory.SpawnEnemy(kinds[_members.Count], place, facing, Brain, group, activateGameObject: true);
        member.IsActive = true;
        _members.Add(member);
    }

    private void Disband()
    {
        _members.ForEach(static member => member.Body.Destroy());
        _members.Clear();
        _beatenFor = 0f;
    }

    private void Fight(IUnit hero, float seconds)
    {
        _rest -= seconds;
        for (var i = 0; i < _members.Count; i++)
        {
            if (IsFit(_members[i]))
            {
                Act(_members[i], hero, isAttacker: i == _attacker);
            }
            else if (i == _attacker)
            {
                TakeTurns(Relief);
            }
        }
    }

    private void Act(IUnit member, IUnit hero, bool isAttacker)
    {
        var isNear = UnitUtils.DistanceBetweenCenters(member, hero) < Sight
            && !UnitUtils.HasAnyAttribute(hero, UnitAttributesUtility.DeadAttributes);
        if (isNear != member.State.HasAgro)
        {
            Notice(member, isNear);
        }

        if (isAttacker && member.CombatManager.ReactionManager.HasActive)
        {
            TakeTurns(Relief);
        }

        if (!isNear || !member.CanUseSkill || member.CombatManager.ActiveSkills.HasRunningSkill)
        {
            return;
        }

        var way = hero.Body.Position - member.Body.Position;
        var isOnLevel = MathF.Abs(way.Y) <= ReachUp;
        var attacks = isAttacker && _rest <= 0f && isOnLevel;
        var (toHero, gap) = (way.ToHorizontalVector2().Normalized(), UnitUtils.DistanceBetweenColliders(member, hero));
        if (isOnLevel && gap > (attacks ? Reach : OuterRing))
        {
            member.Movement.Move(toHero, isRun: attacks);
            return;
        }

        // Nobody backs away from a hero who strikes: his blows would have to chase them.
        if (isOnLevel && !attacks && gap < InnerRing && !UnitUtils.HasAttribute(hero, UnitAttributesUtility.UsingBaseAttack))
        {
            member.Movement.MoveAndLook(-toHero, toHero, isRun: false);
            return;
        }

        member.Movement.StopMove();
        member.Movement.LookAtTarget(hero.Body.Position, ignoreState: false);
        if (attacks)
        {
            Strike(member, hero);
        }
    }

    private void Notice(IUnit member, bool isHeroNear)
    {
        if (isHeroNear)
        {
            member.State.Attributes.TryApply(UnitAttributesUtility.HasAgro);
            member.State.Attributes.TryApply(UnitAttributesUtility.InBattle);
            _rest = MathF.Max(_rest, Surprise);
        }
        else
        {
            member.State.Attributes.TryRemove(UnitAttributesUtility.HasAgro);
            member.State.Attributes.TryRemove(UnitAttributesUtility.InBattle);
            member.Movement.StopMove();
        }
    }

    private void Strike(IUnit member, IUnit hero)
    {
        member.Body.Transform!.Require<EnemyController>().Data!.Target = hero;
        member.CombatManager.ActiveSkills.AllSkills[0].Use(ButtonState.None);
        TakeTurns(Pause);
    }

    private void TakeTurns(float rest)
    {
        _attacker = (_attacker + 1) % _members.Count;
        _rest = MathF.Max(_rest, rest);
    }
}
