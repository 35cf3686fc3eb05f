using Skyline.Engine.Core.Reactive;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>
/// Calls the view's methods "Add" and "Remove", suffixed with the target's name, for items added to and removed from a collection. The view
/// has to read the initial items itself.
/// </summary>
public sealed class ReactiveCollectionDataConnection<T>(IReadOnlyReactiveCollection<T> source, object target, string targetName)
    : IBindingConnection, IDisposable
{
    private readonly DisposableGroup _disposables = new();

    public bool IsBind { get; private set; }

    public void Bind()
    {
        if (IsBind)
        {
            return;
        }

        Follow(source.Added, "Add");
        Follow(source.Removed, "Remove");
        IsBind = true;
    }

    public void UnBind()
    {
        if (IsBind)
        {
            Dispose();
            IsBind = false;
        }
    }

    public void Dispose() => _disposables.Dispose();

    private void Follow(IObservable<CollectionItem<T>> changes, string verb)
    {
        if (ReflectionUtility.FindMethod(target.GetType(), verb + targetName) is { } method)
        {
            var call = method.CreateDelegate<Action<T>>(method.IsStatic ? null : target);
            changes.Subscribe(change => call(change.Value)).AddTo(_disposables);
        }
    }
}
