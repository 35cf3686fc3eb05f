namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Keeps one value of a view in sync with its view model.</summary>
public abstract class BaseDataBindingConnection<T>(IDataBindTarget<T> source, IDataBindTarget<T> target) : IBindingConnection
{
    /// <summary>The view model's end.</summary>
    public IDataBindTarget<T> Source { get; } = source;

    /// <summary>The view's end.</summary>
    public IDataBindTarget<T> Target { get; } = target;

    public bool IsBind { get; protected set; }

    public abstract void Bind();

    public abstract void UnBind();
}
