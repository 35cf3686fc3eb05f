using System.Collections;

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
}
