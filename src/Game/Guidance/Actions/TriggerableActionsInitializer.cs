namespace Skyline.Guidance.Actions;

/// <inheritdoc cref="ITriggerableActionsInitializer"/>
/// <remarks>Installers bind each action as a <see cref="StandingAction"/>. Those of one priority run in the order of binding.</remarks>
public sealed class TriggerableActionsInitializer(ITriggerableActionsQueueController queue, IReadOnlyList<StandingAction> actions)
    : ITriggerableActionsInitializer
{
    public void Initialize()
    {
        foreach (var action in actions)
        {
            action.RegisterWith(queue);
        }
    }
}
