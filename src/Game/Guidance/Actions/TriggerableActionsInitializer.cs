namespace Skyline.Guidance.Actions;

/// <inheritdoc cref="ITriggerableActionsInitializer"/>
/// <remarks>Installers bind a <see cref="StandingAction"/> for each; those of one priority run in the order of binding.</remarks>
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
