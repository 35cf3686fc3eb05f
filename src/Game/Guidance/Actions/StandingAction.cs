namespace Skyline.Guidance.Actions;

/// <summary>An action that runs whenever its moment comes, and decides itself whether it has anything to show.</summary>
public sealed record StandingAction(Action<ITriggerableActionsQueueController> RegisterWith)
{
    public static StandingAction Of<T>(TriggerableActionTriggerType triggerType) where T : class, ITriggerableAction =>
        new(queue => queue.RegisterAction<T>(triggerType));
}
