/*
 * Turns a delay in milliseconds into a cancellable wait in seconds; dividing by 1000d keeps
 * fractions, so 250 gives 0.25.
 */
namespace Skyline.World.Interaction.Actions;

/// <summary>Waits in game time.</summary>
public sealed class DelayAction(int delayMs) : NonInitializedAction
{
    public override Task Invoke(CancellationToken token) => Tasks.Delay(delayMs / 1000d, token);
}
