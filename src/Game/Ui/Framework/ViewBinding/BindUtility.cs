using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Ties a view to its view model.</summary>
public static class BindUtility
{
    /// <summary>Finds all that belongs together by name. The connections are not bound yet.</summary>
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
