/*
 * Resolves a method name on an object into a delegate that a command can call, and throws when the
 * lookup finds no method.
 */
namespace Skyline.Ui.Framework.ViewBinding;

/// <inheritdoc cref="ICommandBindTarget"/>
public sealed class CommandBindTarget : ICommandBindTarget
{
    public CommandBindTarget(object owner, string methodName)
    {
        Owner = owner;
        CommandName = methodName;
        var method = ReflectionUtility.FindOnlyMethod(owner.GetType(), methodName)
            ?? throw new MissingMethodException(owner.GetType().Name, methodName);
        // Created once and kept, so adding and removing a listener use the same delegate.
        Delegate = ReflectionUtility.CreateDelegate(method, owner);
    }

    public object Owner { get; }

    public string CommandName { get; }

    public Delegate Delegate { get; }
}
