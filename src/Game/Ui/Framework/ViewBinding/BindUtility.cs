using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Binds a view to its view model.</summary>
public static class BindUtility
{
    /// <summary>Matches members by name. The returned connections are not bound yet.</summary>
    public static IBindingContext BindView<T>(IView<T> view, T model) where T : notnull
    {
        var context = new BindingContext();
        foreach (var connection in ConnectionsUtility.Create(view, model))
        {
            context.AddBinding(connection);
        }

        return context;
    }
}
