/*
 * Groups connections so that they can be bound and unbound together, in the order they were added.
 */
namespace Skyline.Ui.Framework.ViewBinding;

/// <inheritdoc cref="IBindingContext"/>
public sealed class BindingContext : IBindingContext
{
    private readonly List<IBindingConnection> _bindings = [];

    public void AddBinding(IBindingConnection connection) => _bindings.Add(connection);

    public void Bind()
    {
        foreach (var binding in _bindings)
        {
            binding.Bind();
        }
    }

    public void UnBind()
    {
        foreach (var binding in _bindings)
        {
            binding.UnBind();
        }
    }

    public void Dispose()
    {
        // Unbinding needs the list, so it has to come before clearing.
        UnBind();
        _bindings.Clear();
    }
}
