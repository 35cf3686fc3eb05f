namespace Skyline.Ui.Framework.Bindings;

/// <summary>All connections of one view.</summary>
public interface IBindingContext : IBindingConnection, IDisposable
{
    void AddBinding(IBindingConnection connection);
}
