namespace Skyline.Guidance.Actions;

/// <summary>Queues actions per trigger and runs them when it fires.</summary>
public interface ITriggerableActionsQueueController
{
    /// <summary>Registers an action for a trigger; registering it twice runs it twice.</summary>
    void RegisterAction<T>(TriggerableActionTriggerType triggerType) where T : class, ITriggerableAction;

    void ClearActions(TriggerableActionTriggerType triggerType);

    /// <summary>Runs a trigger's actions in sequence. Never throws: an error is logged and ends the run.</summary>
    Task Trigger(TriggerableActionTriggerType triggerType);
}
