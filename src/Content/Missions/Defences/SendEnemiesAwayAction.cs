using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Pathing;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Defences;

/// <summary>Whoever still fights gives up and runs away from the hero, and vanishes once the picture is dark.</summary>
internal sealed class SendEnemiesAwayAction : AbstractCameraAction
{
    private const double SecondsInPicture = 1.8;
    private const double SecondsUntilDark = 0.7;
    private const float Distance = 20f;

    /// <summary>Degrees off the straight way from the hero, where houses stand in it.</summary>
    private static readonly float[] Detours = [0f, 30f, -30f, 60f, -60f, 90f, -90f];

    private IActiveEnemyProvider _enemies = null!;

    public override Task Invoke(CancellationToken token)
    {
        // The last picture of the fight stays.
        CameraManager.SetCamera(CameraType.Static);
        var hero = PlayerProvider.Player!.Body.Position;
        foreach (var enemy in _enemies.ActiveEnemy.ToArray())
        {
            var (unit, away) = (enemy.Unit, enemy.Unit.Body.Position - hero);
            unit.CombatManager.ActiveSkills.InterruptAll();

            // It would hold him in his place.
            enemy.IsEnabled = false;
            Tasks.Run(RunAway(unit, away.Flat().Normalized() * Distance), "An enemy's flight");
        }

        return Tasks.Delay(SecondsInPicture, CancellationToken.None);
    }

    protected override void OnInitialize(Container container)
    {
        base.OnInitialize(container);
        _enemies = container.Resolve<IActiveEnemyProvider>();
    }

    private static async Task RunAway(IUnit unit, Vector3 way)
    {
        var (movement, end) = (new NavMeshMovement(unit), Runtime.Current.Clock.GameTime + SecondsInPicture + SecondsUntilDark);
        var goal = FindGoal(movement, unit.Body.Position, way);
        while (unit.IsExist && Runtime.Current.Clock.GameTime < end)
        {
            if (unit.CanMove && (goal is not { } point || movement.Move(point, isRun: true)))
            {
                goal = null;
                movement.StopMovement();
            }

            await NextFrame();
        }

        unit.Body.Transform?.IsActive = false;
    }

    /// <summary>Null if he is cornered.</summary>
    private static Vector3? FindGoal(NavMeshMovement movement, Vector3 position, Vector3 way)
    {
        foreach (var degrees in Detours)
        {
            var goal = movement.ValidatePoint(position + Vector3.Transform(way, Maths.Euler(0f, degrees, 0f)));
            movement.GetNextAgentPosition(goal);
            if (movement.IsPathComplete)
            {
                return goal;
            }
        }

        return null;
    }
}
