/*
 * Walks the attributed members of a view model and builds a connection for each one that the view
 * can take. The member's declared type, not its attribute, decides whether CommandsUtility or
 * DataUtility does the work. Both return null when they have nothing to connect, and Create leaves
 * those out. Binding the connections is up to the caller.
 */
using System.Reflection;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Connects each attributed member of a view model that has a counterpart in the view.</summary>
public static class ConnectionsUtility
{
    /// <summary>
    /// The order matters: Create goes through the marks in turn, which puts data before commands,
    /// so initial values are bound before command listeners.
    /// </summary>
    private static readonly Type[] Marks = [typeof(DataBindingAttribute), typeof(CommandBindingAttribute)];

    /// <summary>Properties come before fields, and among each those that carry data before commands.</summary>
    public static List<IBindingConnection> Create(object view, object model)
    {
        var connections = new List<IBindingConnection>();
        foreach (var mark in Marks)
        {
            foreach (var property in ReflectionUtility.GetAttributeProperties(model, mark))
            {
                Add(GetPropertyBindingConnection(view, model, property));
            }
        }

        foreach (var mark in Marks)
        {
            foreach (var field in ReflectionUtility.GetAttributeFields(model, mark))
            {
                Add(GetFieldBindingConnection(view, model, field));
            }
        }

        return connections;

        void Add(IBindingConnection? connection)
        {
            if (connection is not null)
            {
                connections.Add(connection);
            }
        }
    }

    /// <summary>Looks up a view model's members, and JIT-compiles what connects them.</summary>
    internal static void Precompile(Type model)
    {
        foreach (var mark in Marks)
        {
            foreach (var property in ReflectionUtility.GetMarkedProperties(model, mark))
            {
                // Does nothing for commands, collections and plain values; only reactive
                // properties have something to compile here.
                DataUtility.Precompile(property.PropertyType);
            }

            // Called for the lookup alone, so the result is dropped.
            ReflectionUtility.GetMarkedFields(model, mark);
        }
    }

    /// <summary>
    /// The command is read from the model now, so a different one assigned to the property later is
    /// not picked up by this connection.
    /// </summary>
    public static IBindingConnection? GetPropertyBindingConnection(object view, object model, PropertyInfo property) =>
        CommandsUtility.IsCommand(property.PropertyType)
            ? CommandsUtility.CreateBindingConnection(view, property, (ICommand?)property.GetValue(model))
            : DataUtility.TryCreatePropertyConnection(model, view, property);

    /// <summary>
    /// Differs from properties in one case: a field that is neither a command nor reactive gets no
    /// connection.
    /// </summary>
    public static IBindingConnection? GetFieldBindingConnection(object view, object model, FieldInfo field) =>
        CommandsUtility.IsCommand(field.FieldType)
            ? CommandsUtility.CreateBindingConnection(view, field, (ICommand?)field.GetValue(model))
            : DataUtility.TryCreateFieldConnection(model, view, field);
}
