/*
 * Pairs a command with the view's method of the matching name and wraps the two in a connection
 * that is not bound yet. The view decides first: without such a method the result is null.
 */
using System.Reflection;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Connects commands of view models with methods of views.</summary>
public static class CommandsUtility
{
    public static bool IsCommand(Type memberType) => typeof(ICommand).IsAssignableFrom(memberType);

    /// <summary>The name in the member's attribute, else its own.</summary>
    public static string GetTargetMethodName(MemberInfo member) =>
        member.GetCustomAttribute<CommandBindingAttribute>(inherit: false)?.TargetName ?? member.Name;

    public static IBindingConnection? CreateBindingConnection(object view, MemberInfo member, ICommand? command)
    {
        var name = GetTargetMethodName(member);
        // The command is checked only once a method is found, so a null command throws only where
        // the view would listen to it.
        return ReflectionUtility.FindOnlyMethod(view.GetType(), name) is null
            ? null
            : new CommandConnection(
                command ?? throw new InvalidOperationException($"{member.DeclaringType?.Name}.{member.Name} holds no command to bind."),
                new CommandBindTarget(view, name));
    }
}
