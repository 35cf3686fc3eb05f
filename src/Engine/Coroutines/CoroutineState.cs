/*
 * Tells whether a coroutine still runs or how it ended.
 */
namespace Skyline.Engine.Coroutines;

public enum CoroutineState
{
    Running,
    Done,
    Stopped,
    Failed,
}
