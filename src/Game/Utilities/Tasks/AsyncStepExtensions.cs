using System.Collections;
using Skyline.Engine.Running;
using Skyline.Units;

namespace Skyline.Utilities.Tasks;

/// <summary>Joins asynchronous work to frames and physics steps.</summary>
public static class AsyncStepExtensions
{
    /// <summary>Waits for the end of a task, however it ends; yield the task itself to fail with it.</summary>
    public static IEnumerator WaitForTaskComplete(this Task task)
    {
        while (!task.IsCompleted)
        {
            yield return null;
        }
    }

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
