namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>All connections of one view.</summary>
public interface IBindingContext : IBindingConnection, IDisposable
{
    void AddBinding(IBindingConnection connection);
}
