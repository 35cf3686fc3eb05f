using System.Reflection;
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

    /// <summary>
    /// Prepares the binding of an assembly's windows, on any thread. What binds them is found by reflection, so that publishing the game
    /// doesn't compile it, and each window would stutter when it first opens.
    /// </summary>
    public static void Precompile(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes().Where(static type => type is { IsAbstract: false, ContainsGenericParameters: false }))
        {
            if (typeof(IView).IsAssignableFrom(type))
            {
                ReflectionUtility.FindMembers(type);
            }
            else if (typeof(IViewModel).IsAssignableFrom(type))
            {
                ConnectionsUtility.Precompile(type);
            }
        }
    }
}
