using System.Collections.Concurrent;
using System.Reflection;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Lets view methods, whose signatures are only known at run time, listen to a command.</summary>
public abstract class BaseCommand : ICommand
{
    private static readonly ConcurrentDictionary<(Type, string), EventInfo?> Events = new();

    private readonly EventInfo _event;

    protected BaseCommand() => _event =
        Events.GetOrAdd((GetType(), EventName), static key => key.Item1.GetEvent(key.Item2))
        ?? throw new NotFoundEventException(EventName, GetType());

    /// <summary>The event that holds the listeners.</summary>
    protected abstract string EventName { get; }

    public virtual void AddListener(ICommandBindTarget target) => _event.AddEventHandler(this, target.Delegate);

    public virtual void RemoveListener(ICommandBindTarget target) => _event.RemoveEventHandler(this, target.Delegate);
}
