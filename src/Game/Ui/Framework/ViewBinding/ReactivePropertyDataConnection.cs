using Skyline.Engine.Core.Reactive;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Copies every new value of a reactive property to the view.</summary>
public sealed class ReactivePropertyDataConnection<T>(ReactivePropertyBindTarget<T> source, IDataBindTarget<T> target)
    : BaseDataBindingConnection<T>(source, target), IDisposable
{
    private IDisposable? _subscription;

    public override void Bind()
    {
        if (IsBind)
        {
            return;
        }

        // A reactive property emits its current value on subscription, which initializes the view.
        _subscription = source.ReactiveProperty.Subscribe(Target.SetValue);
        IsBind = true;
    }

    public override void UnBind()
    {
        if (IsBind)
        {
            Dispose();
            IsBind = false;
        }
    }

    /// <summary>Reads the view model's value and writes it to the log.</summary>
    public T GetSourceValue()
    {
        var value = Source.GetValue();
        DevLogs.Log($"{Source.MemberName} = {value}");
        return value;
    }

    public void Dispose()
    {
        _subscription?.Dispose();
        _subscription = null;
    }
}
