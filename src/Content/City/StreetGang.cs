using Skyline.Ai;
using Skyline.Engine.Numerics;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Content.City;

/// <summary>A few fighters who go for the hero, one at a time, while the others watch.</summary>
internal sealed class StreetGang(IReadOnlyList<IUnit> members)
{
    private const float Sight = 14f;
    private const float Surprise = 2.5f;
    private const float Reach = 0.6f;
    private const float ReachUp = 2f;

    /// <summary>Seconds from one attack to the next: time for a whole combo of the hero's.</summary>
    private const float Pause = 2.6f;

    /// <summary>Seconds until the next one steps in for a fighter who was struck.</summary>
    private const float Relief = 0.6f;

    /// <summary>Those who wait for their turn come this near.</summary>
    private const float Ring = 4.5f;

    private int _attacker;
    private float _rest;

    public void Tick(IUnit hero, float seconds)
    {
        _rest -= seconds;
        for (var i = 0; i < members.Count; i++)
        {
            if (members[i].IsExist && !UnitUtils.HasAnyAttribute(members[i], UnitAttributesUtility.DeadAttributes))
            {
                Act(members[i], hero, isAttacker: i == _attacker);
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
        if (isOnLevel && UnitUtils.DistanceBetweenColliders(member, hero) > (attacks ? Reach : Ring))
        {
            member.Movement.Move(way.ToHorizontalVector2().Normalized(), isRun: attacks);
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
        _attacker = (_attacker + 1) % members.Count;
        _rest = MathF.Max(_rest, rest);
    }
}
