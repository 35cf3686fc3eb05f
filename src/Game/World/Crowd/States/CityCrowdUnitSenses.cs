using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;

namespace Skyline.World.Crowd.States;

/// <summary>What a pedestrian notices: the conditions of its transitions. Some also write to the blackboard.</summary>
internal sealed class CityCrowdUnitSenses(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration)
{
    private IActiveEnemyProvider Enemies => state.Player.CombatManager.EnemyProvider;

    private Vector3 ToPlayer => state.Player.Body.Position - state.Transform.Position;

    public bool IsEnemyNearby()
    {
        var enemies = Enemies.AliveEnemies;
        for (var i = 0; i < enemies.Count; i++)
        {
            if (IsWithin(enemies[i], configuration.PanicRadius))
            {
                state.HasEnemyNearby = true;
                state.ClosestEnemy = enemies[i].Body.Transform;
                return true;
            }
        }

        return false;
    }

    public bool CanPanic() => IsEnemyNearby() && !state.IsCollidedWithPlayer && state.Transform.IsActiveInScene;

    public bool IsCollidedWithPlayer() => state.IsCollidedWithPlayer |=
        IsPlayerWithin(configuration.PlayerCollisionHeight) && state.IsPlayerInAir && ToPlayer.Y <= configuration.PlayerCollisionHeight;

    public bool IsGreeting()
    {
        state.HasGreeted &= IsWithin(state.Player, configuration.ViewDistance);
        return CanSeePlayer() && state is { HasGreeted: false, IsWatching: false, HasEnemyNearby: false, IsCollidedWithPlayer: false };
    }

    public bool CanBeCurious() => HasFightNearby() && !state.IsCollidedWithPlayer;

    private bool CanSeePlayer() =>
        IsWithin(state.Player, configuration.ViewDistance) && Maths.Angle(state.Transform.Forward, ToPlayer) <= configuration.ViewAngle;

    private bool HasFightNearby()
    {
        if (!IsPlayerWithin(configuration.NoticeRadius))
        {
            return false;
        }

        var enemies = Enemies.ActiveEnemy;
        for (var i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].Unit.State.HasAgro && IsWithin(enemies[i].Unit, configuration.NoticeRadius))
            {
                return true;
            }
        }

        return false;
    }

    private bool IsPlayerWithin(float radius) => state.SqrDistanceToPlayer <= radius * radius;

    private bool IsWithin(IUnit unit, float radius) =>
        Vector3.DistanceSquared(unit.Body.Position, state.Transform.Position) <= radius * radius;
}
