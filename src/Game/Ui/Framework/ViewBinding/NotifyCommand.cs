namespace Skyline.Ui.Framework.ViewBinding;

/// <inheritdoc cref="INotifyCommand{T}"/>
public class NotifyCommand<T> : BaseCommand, INotifyCommand<T>
{
    public event Action<T>? OnExecuted;

    protected override string EventName => nameof(OnExecuted);

    public virtual void Execute(T parameter) => OnExecuted?.Invoke(parameter);

    public virtual void AddListener(Action<T> callback)
    {
        OnExecuted -= callback;
        OnExecuted += callback;
    }

    public virtual void RemoveListener(Action<T> callback) => OnExecuted -= callback;
}

/// <inheritdoc cref="INotifyCommand{T1, T2}"/>
public class NotifyCommand<T1, T2> : BaseCommand, INotifyCommand<T1, T2>
{
    public event Action<T1, T2>? OnExecuted;

    protected override string EventName => nameof(OnExecuted);

    public virtual void Execute(T1 parameter1, T2 parameter2) => OnExecuted?.Invoke(parameter1, parameter2);

    public virtual void AddListener(Action<T1, T2> callback)
    {
        OnExecuted -= callback;
        OnExecuted += callback;
    }

    public virtual void RemoveListener(Action<T1, T2> callback) => OnExecuted -= callback;
}

/// <inheritdoc cref="INotifyCommand{T1, T2, T3}"/>
public class NotifyCommand<T1, T2, T3> : BaseCommand, INotifyCommand<T1, T2, T3>
{
    public event Action<T1, T2, T3>? OnExecuted;

    protected override string EventName => nameof(OnExecuted);

    public virtual void Execute(T1 parameter1, T2 parameter2, T3 parameter3) => OnExecuted?.Invoke(parameter1, parameter2, parameter3);

    public virtual void AddListener(Action<T1, T2, T3> callback)
    {
        OnExecuted -= callback;
        OnExecuted += callback;
    }

    public virtual void RemoveListener(Action<T1, T2, T3> callback) => OnExecuted -= callback;
}

/// <inheritdoc cref="INotifyCommand{T1, T2, T3, T4}"/>
public class NotifyCommand<T1, T2, T3, T4> : BaseCommand, INotifyCommand<T1, T2, T3, T4>
{
    public event Action<T1, T2, T3, T4>? OnExecuted;

    protected override string EventName => nameof(OnExecuted);

    public virtual void Execute(T1 parameter1, T2 parameter2, T3 parameter3, T4 parameter4) =>
        OnExecuted?.Invoke(parameter1, parameter2, parameter3, parameter4);

    public virtual void AddListener(Action<T1, T2, T3, T4> callback)
    {
        OnExecuted -= callback;
        OnExecuted += callback;
    }

    public virtual void RemoveListener(Action<T1, T2, T3, T4> callback) => OnExecuted -= callback;
}
