/*
 * Checks the geometry helpers for units: distances, choice of target, damage areas, threat and
 * flight direction. Units come from NewUnit, which gives each a radius of 0.5 and a forward of +Z,
 * and the expected numbers rest on both.
 */
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Physics;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.Stats;

namespace Skyline.Tests.Units;

public sealed class UnitUtilsTests : UnitTest
{
    [Fact]
    public void Distances_leave_out_the_bodies_and_are_zero_for_the_dead()
    {
        var unit = NewUnit();
        var enemy = NewUnit(new Vector3(3f, 0f, 4f), UnitType.Enemy);
        // Offsets of 3 and 4 give 5 between centres, and two radii of 0.5 leave 4 between the
        // bodies.
        Assert.Equal(5f, UnitUtils.DistanceBetweenCenters(unit, enemy));
        Assert.Equal(4f, UnitUtils.DistanceBetweenColliders(unit, enemy));
        Assert.Equal(3f, UnitUtils.GetSideDistance(unit, enemy), 4);
        Assert.Equal(4f, UnitUtils.GetForwardDistance(unit, enemy), 4);
        Assert.True(UnitUtils.IsFacingToTarget(unit, enemy.Object));
        // The enemy also looks along +Z, so a unit at the same Z stands exactly at its side and is
        // not faced.
        Assert.False(UnitUtils.IsFacingToTarget(enemy, NewUnit(new Vector3(9f, 0f, 4f)).Object));

        enemy.IsExist = false;
        Assert.Equal(0f, UnitUtils.DistanceBetweenColliders(unit, enemy));
    }

    [Fact]
    public void The_closest_target_lives_and_stands_near_the_line_ahead()
    {
        var aside = NewUnit(new Vector3(5f, 0f, 1f), UnitType.Enemy);
        var dead = NewUnit(new Vector3(0f, 0f, 2f), UnitType.Enemy);
        var ahead = NewUnit(new Vector3(0f, 0f, 6f), UnitType.Enemy);
        dead.State.Attributes.TryApply(UnitAttributesUtility.Dead);
        var unit = NewUnit();
        Dummy.Set(unit.CombatManager, nameof(ICombatManager.EnemyAround), new IUnit[] { aside, dead, ahead });
        Dummy.Set(unit.Stats, nameof(IUnitStats.GetStaticStat), 2f);

        // The dead enemy at distance 2 never counts. Of the living, aside is nearer, about 5.1
        // against 6, but stands 5 off the line ahead, so it wins only with isRange.
        Assert.Same(ahead, UnitUtils.GetClosestUnit(unit, isRange: false));
        Assert.Same(aside, UnitUtils.GetClosestUnit(unit, isRange: true));
        Assert.Same(ahead, UnitUtils.TryTurnToClosestEnemy(unit, new Vector2(0f, 10f), isRange: false));
        Assert.Equal("LookAtTarget(<0, 0, 6>, True)", Dummy.Calls(unit.Movement));

        // Once the last attack lists ahead, no one is chosen; aside does not take its place.
        unit.Stats.LastAttack = new LastAttack([ahead]);
        Assert.Null(UnitUtils.TryTurnToClosestEnemy(unit, new Vector2(0f, 10f), isRange: false));
    }

    [Fact]
    public void A_damage_reaches_the_box_in_front_of_its_unit()
    {
        var unit = NewUnit();
        NewUnit(new Vector3(0f, 0f, 3f), UnitType.Enemy, new SphereCollider { Radius = 0.4f });
        NewUnit(new Vector3(0f, 0f, -3f), UnitType.Enemy, new SphereCollider { Radius = 0.4f });
        var damage = new DamageObject { Collider = new DamageCollider { Size = 2f, ForwardOffset = 2.5f } };

        // Both enemies are 3 away, so only the unit's forward separates them. The buffer holds
        // four and cannot hide a second hit.
        Assert.Equal(1, UnitUtils.GetCollidersInDamageArea(unit, damage, LayerMask.All, new Collider[4], default));
        Assert.Single(UnitUtils.GetTargetsInSphere(new Vector3(0f, 0f, 3f), 1f, []));
    }

    [Theory]
    [InlineData(40f, 0.4f)]
    [InlineData(30f, 0.4f)]
    [InlineData(0f, 0.9806f)]
    [InlineData(-1f, 1f)]
    public void Threat_grows_as_an_enemy_comes_near(float distance, float threat)
    {
        // The range runs from 30, threat 0.4, to -1, threat 1, and is held at the far end beyond
        // 30. At distance 0 it is 0.4 + 0.6 * 30 / 31, about 0.9806.
        var unit = NewUnit();
        UnitUtils.SetDistanceThreat(unit, distance, new Vector2(30f, -1f));
        Assert.Equal(threat, unit.State.Threat, 3);
    }

    [Fact]
    public void A_unit_keeps_its_speed_when_its_flight_turns()
    {
        var unit = NewUnit();
        Dummy.Set(unit.Body, nameof(IUnitBody.Forward), Vector3.UnitX);
        // The level speed of 5 turns from Z to X while the upward 2 is kept.
        UnitUtils.TurnVelocityToForward(unit, new Vector3(0f, 2f, 5f));
        Assert.True((unit.Body.Velocity - new Vector3(5f, 2f, 0f)).Length() < 1e-4f);
    }
}
