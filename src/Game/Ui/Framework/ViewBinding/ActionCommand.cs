/*
 * A command without arguments that calls its listeners through an event, which BaseCommand finds
 * by EventName.
 */
namespace Skyline.Ui.Framework.ViewBinding;

/// <inheritdoc cref="IActionCommand"/>
public class ActionCommand : BaseCommand, IActionCommand
{
    public event Action? OnExecuted;

    public bool HasListeners => OnExecuted is not null;

    protected override string EventName => nameof(OnExecuted);

    public virtual void Execute() => OnExecuted?.Invoke();

    public virtual void AddListener(Action callback)
    {
        // Removing first keeps a callback from running twice when it is added twice.
        OnExecuted -= callback;
        OnExecuted += callback;
    }

    public virtual void RemoveListener(Action callback) => OnExecuted -= callback;
}
