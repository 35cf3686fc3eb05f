using Skyline.Engine.Core;

namespace Skyline.Units;

/// <summary>Applies gravity to a unit from asynchronous code.</summary>
public static class UnitGravityExtensions
{
    /// <summary>Lets a unit fall, once at once and then in every physics step, as long as the condition holds.</summary>
    public static async Task ApplyGravityUntil(this IUnit unit, Func<bool> applyUntil)
    {
        var runtime = Runtime.Current;
        while (applyUntil())
        {
            unit.Body.ApplyGravity(runtime.Clock.StepTime);
            await runtime.Tasks.Step();
        }
    }
}
