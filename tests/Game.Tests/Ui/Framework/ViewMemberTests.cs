using System.Reflection;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Tests.Ui.Framework;

/// <summary>A member that has no counterpart in its view is not connected, and nothing says so while the game runs.</summary>
public sealed class ViewMemberTests
{
    [Fact]
    public void Every_bound_member_of_a_view_model_finds_its_counterpart_in_the_view()
    {
        var members =
        (
            from view in typeof(ViewBase<>).Assembly.GetTypes()
            where !view.IsAbstract && ModelOf(view) is not null
            let model = ModelOf(view)!
            from member in model.GetProperties()
            where member.IsDefined(typeof(DataBindingAttribute)) || member.IsDefined(typeof(CommandBindingAttribute))
            select (view, model, member)).ToArray();

        Assert.True(members.Length > 500, "Hardly any were found.");
        Assert.Empty(members.Where(static m => !IsFound(m.view, m.member)).Select(static m => $"{m.model.Name}.{m.member.Name} in {m.view.Name}"));
    }

    private static Type? ModelOf(Type view)
    {
        var ancestor = view;
        while (ancestor is not null && !(ancestor.IsGenericType && ancestor.GetGenericTypeDefinition() == typeof(ViewBase<>)))
        {
            ancestor = ancestor.BaseType;
        }

        return ancestor?.GetGenericArguments()[0];
    }

    private static bool IsFound(Type view, PropertyInfo member)
    {
        if (CommandsUtility.IsCommand(member.PropertyType))
        {
            return ReflectionUtility.FindOnlyMethod(view, CommandsUtility.GetTargetMethodName(member)) is not null;
        }

        var name = DataUtility.GetTargetName(member);
        return DataUtility.IsReactiveCollection(member.PropertyType)
            ? ReflectionUtility.FindMethod(view, $"Add{name}") is not null
            : ReflectionUtility.FindProperty(view, name) is not null;
    }
}
