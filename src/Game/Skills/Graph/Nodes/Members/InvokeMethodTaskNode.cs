/*
 * Gathers the parameters that are not null, picks a method by name and argument count, and calls
 * it through reflection. A null object or an unmatched method is logged and ends the step. The
 * return value is dropped.
 */
using System.Reflection;
using Skyline.Skills.Graph.Variables;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Graph.Nodes.Members;

/// <summary>Calls a method of an object by its name, with those of the parameters that hold a value.</summary>
public sealed class InvokeMethodTaskNode : TwoSideSkillNode
{
    public required SharedVariable SelectedObject { get; init; }

    public required StringSharedVariable Method { get; init; }

    public SharedVariable? Parameter1 { get; init; }

    public SharedVariable? Parameter2 { get; init; }

    public SharedVariable? Parameter3 { get; init; }

    protected override void OnEnter()
    {
        if (SelectedObject.GetValue() is not { } target)
        {
            DevLogs.Log("Selected object is null");
            return;
        }

        // Nulls are left out and the rest close up: with Parameter1 null and Parameter2 holding 5,
        // the 5 becomes the first argument.
        object[] arguments = [.. new[] { Parameter1, Parameter2, Parameter3 }.Select(parameter => parameter?.GetValue()).OfType<object>()];
        if (GraphMembers.FindMethod(target, Require(Method), arguments.Length) is not { } method)
        {
            DevLogs.Log($"Selected method {Method} not found");
            return;
        }

        // Type.Missing asks for a parameter's default: three parameters and one argument give two
        // of them. FindMethod must not return a method with fewer parameters than arguments, as
        // Repeat rejects a negative count.
        var defaults = Enumerable.Repeat(Type.Missing, method.GetParameters().Length - arguments.Length);
        // An exception from the called method comes through as itself, not inside a
        // TargetInvocationException.
        method.Invoke(target, BindingFlags.DoNotWrapExceptions, binder: null, [.. arguments, .. defaults], culture: null);
    }
}
