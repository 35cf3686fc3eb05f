/*
 * Draws an ellipse as a closed chain of straight lines on the running game's debug panel, with
 * each corner rotated first and then moved to the position.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Utilities.Geometry;

namespace Skyline.Debugging.Drawers;

/// <summary>Draws shapes over the world; without the developer tools it draws nothing.</summary>
public static class DebugUtility
{
    public static void DrawEllipse(
        Vector3 position, Quaternion lookRotation, float radiusX, float radiusY, int segments, Color color, float duration = 0f)
    {
        for (var i = 0; i < segments; i++)
        {
            Runtime.Current.DebugPanel?.DrawLine(Corner(i), Corner(i + 1), color, duration);
        }

        // With 12 segments the corners lie 30 degrees apart, and corner 12, at 360 degrees, closes
        // the outline.
        Vector3 Corner(int index) =>
            position + Vector3.Transform(MathUtilities.GetEllipsePoint(radiusX, radiusY, index * 360f / segments), lookRotation);
    }
}
