using System.Reflection;
using Skyline.Engine.Graphs;
using Skyline.Skills.Graph.Variables;

namespace Skyline.Skills.Graph;

/// <summary>Reflection for graphs: the variable fields of a node, and members along a route such as "Data/Damage".</summary>
public static class SkillContextUtility
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The fields of a node that hold variables, or all the others.</summary>
    public static IEnumerable<FieldInfo> GetFields(GraphNode selectedNode, bool shared) => GetBaseClasses(selectedNode.GetType())
        .SelectMany(type => type.GetFields(Declared))
        .Where(field => IsSharedVariable(field) == shared);

    public static bool IsSharedVariable(FieldInfo field) => field.FieldType.IsAssignableTo(typeof(SharedVariable));

    public static IEnumerable<Type> GetBaseClasses(Type? type)
    {
        for (; type is not null && type != typeof(SharedVariable); type = type.BaseType)
        {
            yield return type;
        }
    }

    public static bool HasNode(SkillContext skillContext, Type nodeType) => GetNode(skillContext, nodeType) is not null;

    public static GraphNode? GetNode(SkillContext skillContext, Type nodeType) =>
        skillContext.Nodes.FirstOrDefault(node => node.GetType() == nodeType);

    /// <summary>Reads the member at the end of a route, with its declared type. A null on the way fails the route.</summary>
    public static bool HasField(object source, string fieldRoute, out object? value, out Type? type)
    {
        var (owner, member) = Resolve(source, fieldRoute);
        (value, type) = member switch
        {
            FieldInfo field => (field.GetValue(owner), field.FieldType),
            PropertyInfo property => (property.GetValue(owner), property.PropertyType),
            _ => (null, null),
        };
        return member is not null;
    }

    public static bool SetField(object editedObject, object? newValue, string fieldRoute)
    {
        var (owner, member) = Resolve(editedObject, fieldRoute);
        (member as FieldInfo)?.SetValue(owner, newValue);
        (member as PropertyInfo)?.SetValue(owner, newValue);
        return member is not null;
    }

    private static (object? Owner, MemberInfo? Member) Resolve(object source, string fieldRoute)
    {
        var last = fieldRoute.LastIndexOf('/');
        var owner = source;
        return last < 0 || (HasField(source, fieldRoute[..last], out owner, out _) && owner is not null)
            ? (owner, GraphMembers.FindValue(owner, fieldRoute[(last + 1)..]))
            : (null, null);
    }
}
