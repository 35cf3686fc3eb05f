using System.Numerics;

namespace Skyline.Engine.Ui;

internal static class VectorExtensions
{
    /// <summary>Replaces one component: 0 is x, 1 is y.</summary>
    public static Vector2 With(this Vector2 vector, int axis, float value) =>
        axis == 0 ? vector with { X = value } : vector with { Y = value };
}
