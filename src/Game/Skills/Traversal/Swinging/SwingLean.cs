using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>Leans a swinging model sideways along its strand. The clips only bend it forward and back.</summary>
internal static class SwingLean
{
    private const float LimitAngle = 32f;
    private const float DegreesPerSecond = 130f;

    /// <summary>Leans until the strand lets go, then straightens unless the next swing has taken over.</summary>
    public static async Task Lean(IUnit unit, Vector3 hold, Func<bool> isHanging, Func<bool> isReplaced)
    {
        var runtime = Runtime.Current;
        var degreesBack = LimitAngle;
        while (degreesBack > 0f && !isReplaced() && unit.IsExist
            && unit.Animator.SkinTransform is { } skin && unit.Body.Transform is { } body)
        {
            var step = DegreesPerSecond * runtime.Clock.FrameTime;
            var target = Quaternion.Identity;
            if (isHanging())
            {
                target = GetLean(Vector3.Transform(hold - body.Position, Quaternion.Inverse(body.Rotation)));
            }
            else
            {
                degreesBack -= step;
            }

            skin.LocalRotation = Maths.RotateTowards(skin.LocalRotation, target, step);
            await runtime.Tasks.NextFrame();
        }
    }

    private static Quaternion GetLean(Vector3 strand)
    {
        var angle = MathF.Atan2(strand.X, new Vector2(strand.Y, strand.Z).Length()) * Maths.RadiansToDegrees;
        var (side, up) = MathF.SinCos(Math.Clamp(angle, -LimitAngle, LimitAngle) * Maths.DegreesToRadians);
        return Maths.LookRotation(Maths.Forward, new Vector3(side, up, 0f));
    }
}
