/*
 * Walks through the active enemies on each late tick while the option is on. Each path becomes a
 * chain of lines and small circles that shifts from green to red towards its end, and a tactic's
 * target gets a larger yellow circle. The circles go through the shared shape helper, the lines
 * straight to the panel.
 */
using System.Numerics;
using Skyline.Ai;
using Skyline.Debugging.Options;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Debugging;

namespace Skyline.Debugging.Drawers;

/// <summary>Draws the path of each enemy, and the point that its tactic walks to.</summary>
public sealed class EnemyMovementDrawer(DebugPanel panel, EnemyCheatOptions options, IActiveEnemyProvider enemies) : ILateTick
{
    private const float PointRadius = 0.5f;
    private const float PathPointRadius = 0.2f;

    private static readonly Color PointColor = new(1f, 0.9f, 0.1f);
    private static readonly Color FromColor = new(0.2f, 1f, 0.3f);
    private static readonly Color ToColor = new(1f, 0.2f, 0.2f);

    public void LateTick()
    {
        if (!options.ShowMovement)
        {
            return;
        }

        foreach (var enemy in enemies.ActiveEnemy)
        {
            DrawPath(enemy.Object.Position, enemy.EnemyMovement.Path);
            if (enemy.MoveTactic is { } tactic)
            {
                DrawPoint(tactic.TargetPoint, PointRadius, PointColor);
            }
        }
    }

    /// <summary>
    /// The quarter turn about the X axis carries Y to Z, so a circle in the XY plane comes to lie
    /// flat.
    /// </summary>
    private static void DrawPoint(Vector3 point, float radius, Color color) =>
        DebugUtility.DrawEllipse(point, Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2f), radius, radius, 12, color);

    private void DrawPath(Vector3 start, IReadOnlyList<Vector3> path)
    {
        for (var i = 0; i < path.Count; i++)
        {
            // Five points get the shares 0, 0.25, 0.5, 0.75 and 1. The lower bound of 1 prevents 0
            // / 0 for a single point, which takes the starting colour.
            var color = Color.Lerp(FromColor, ToColor, i / Math.Max(path.Count - 1f, 1f));
            DrawPoint(path[i], PathPointRadius, color);
            // The first line begins at the enemy, so even a path of one point shows a line.
            panel.DrawLine(i == 0 ? start : path[i - 1], path[i], color);
        }
    }
}
