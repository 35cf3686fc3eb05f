using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Ai.Pathing;

/// <summary>Nudges an enemy out of other units and keeps it on the navigation mesh, since its body collides with walls only.</summary>
public sealed class EnemySpacing : UnitComponent
{
    /// <summary>The gap kept around the body, so that neighbours read as separate figures.</summary>
    private const float Margin = 0.1f;

    /// <summary>Metres per second at which overlapping enemies part.</summary>
    private const float SeparationSpeed = 3f;

    /// <summary>Metres per second at which an enemy returns to the mesh; faster than it can run off it.</summary>
    private const float RecoverySpeed = 12f;

    /// <summary>An enemy that was thrown farther off the mesh walks back by itself.</summary>
    private const float RecoveryDistance = 1.5f;

    /// <summary>The depths between which a ledge is stepped down from.</summary>
    private const float LowestStep = 0.2f;
    private const float HighestStep = 1f;

    /// <summary>Metres per second at which an enemy slides off what he was thrown onto, if it is too high to step down from.</summary>
    private const float SlideSpeed = 3f;

    /// <summary>From the middle of a roof that he is thrown onto to the street beside it.</summary>
    private const float FarthestSlide = 4f;

    private EnemyController _enemy = null!;
    private AvoidanceAgent _agent = null!;
    private Vector3 _slide;

    /// <summary>Attackers count too, so that a charge slides past a crate; an enemy that was hit goes where the hit sends it.</summary>
    private bool IsOnFoot =>
        _enemy.EnableAI && Unit.CanMove && Unit.State.IsOnGround && !Unit.CombatManager.ReactionManager.HasActive
        && !UnitUtils.HasAttribute(Unit, UnitAttributesUtility.StaticUnit);

    protected override void OnStarted()
    {
        _enemy = Object.Require<EnemyController>();
        _agent = Object.Require<AvoidanceAgent>();
        _agent.Radius = Unit.Body.Radius + Margin;
    }

    protected override void OnLateFrame()
    {
        var isAlive = Unit.State.Health.Value > 0;
        _agent.IsEnabled = isAlive;
        if (isAlive && UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Laying))
        {
            SlideDown();
            return;
        }

        _slide = Vector3.Zero;
        if (IsOnFoot)
        {
            KeepOnMesh();
        }
    }

    private void KeepOnMesh()
    {
        var seconds = Runtime.Clock.FrameTime;
        var position = Object.Position;
        var goal = position + Maths.MoveTowards(Vector3.Zero, _agent.GetSeparation(), SeparationSpeed * seconds);
        if (Runtime.Navigation.TryFindNearest(goal, RecoveryDistance, NavAreas.All, out var onMesh)
            && onMesh.Flat() != goal.Flat() && !StepsDown(goal, onMesh.Y))
        {
            goal = Maths.MoveTowards(goal, onMesh.WithY(goal.Y), RecoverySpeed * seconds);
        }

        if (goal != position)
        {
            Object.Position = goal;
        }
    }

    /// <summary>Brings whoever lies on a van or the like over its edge.</summary>
    private void SlideDown()
    {
        var position = Object.Position;
        if (Runtime.Navigation.TryFindNearest(position, FarthestSlide, NavAreas.All, out var street)
            && position.Y - street.Y > HighestStep)
        {
            // Above the street a heavy may still rest on the edge: he slides on until it lets him go.
            var way = (street - position).Flat();
            _slide = way.IsZero() ? _slide : way.Normalized();
            Object.Position += _slide * (SlideSpeed * Runtime.Clock.FrameTime);
        }
    }

    /// <summary>Whether an enemy gets off a plinth or the like, whose edge would hold it up there.</summary>
    private bool StepsDown(Vector3 position, float meshHeight) =>
        Runtime.Physics.Raycast(
            position + Maths.Up * HighestStep, -Maths.Up, 2f * HighestStep, LayerMask.Of(UnitUtils.EnvironmentLayer), out var ground,
            withTriggers: false)
        && ground.Point.Y < meshHeight - LowestStep;
}
