using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Finds the public members of views and view models: a class's own first, in declaration order, then inherited ones.</summary>
public static class ReflectionUtility
{
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<(Type Class, Type Mark), PropertyInfo[]> MarkedProperties = new();
    private static readonly ConcurrentDictionary<(Type Class, Type Mark), FieldInfo[]> MarkedFields = new();
    private static readonly ConcurrentDictionary<Type, Dictionary<string, PropertyInfo>> Properties = new();
    private static readonly ConcurrentDictionary<Type, ILookup<string, MethodInfo>> Methods = new();

    /// <summary>The properties of an object's class that have the attribute, ignoring inherited attributes.</summary>
    public static IReadOnlyList<PropertyInfo> GetAttributeProperties(object obj, Type attributeType) =>
        GetMarkedProperties(obj.GetType(), attributeType);

    /// <inheritdoc cref="GetAttributeProperties"/>
    public static IReadOnlyList<FieldInfo> GetAttributeFields(object obj, Type attributeType) =>
        GetMarkedFields(obj.GetType(), attributeType);

    public static IEnumerable<PropertyInfo> GetProperties(object obj) => PropertiesOf(obj.GetType());

    public static IEnumerable<FieldInfo> GetFields(object obj) => FieldsOf(obj.GetType());

    /// <summary>Whether a type or one of its base classes is constructed from a generic definition; interfaces don't count.</summary>
    public static bool IsSubclassOfRawGeneric(Type generic, Type? toCheck) => toCheck is not null
        && ((toCheck.IsGenericType && toCheck.GetGenericTypeDefinition() == generic) || IsSubclassOfRawGeneric(generic, toCheck.BaseType));

    /// <summary>Like <see cref="IsSubclassOfRawGeneric"/>, but interfaces count too.</summary>
    public static bool IsAssignableToGenericType(Type givenType, Type genericType) =>
        givenType.GetInterfaces().Prepend(givenType).Any(type => IsSubclassOfRawGeneric(genericType, type));

    /// <summary>The first property with exactly that name.</summary>
    public static PropertyInfo? FindProperty(Type type, string name) => Properties.GetOrAdd(type, static t =>
    {
        var found = new Dictionary<string, PropertyInfo>();
        foreach (var property in PropertiesOf(t))
        {
            found.TryAdd(property.Name, property);
        }

        return found;
    }).GetValueOrDefault(name);

    /// <summary>The first method with exactly that name.</summary>
    public static MethodInfo? FindMethod(Type type, string name) => MethodsOf(type, name).FirstOrDefault();

    /// <summary>The method with exactly that name, which must not be overloaded.</summary>
    public static MethodInfo? FindOnlyMethod(Type type, string name)
    {
        MethodInfo? found = null;
        foreach (var method in MethodsOf(type, name))
        {
            if (found is not null && !Parameters(found).SequenceEqual(Parameters(method)))
            {
                throw new AmbiguousMatchException($"{type.Name} has several methods {name}.");
            }

            found ??= method;
        }

        return found;

        static IEnumerable<Type> Parameters(MethodInfo method) => method.GetParameters().Select(static p => p.ParameterType);
    }

    /// <summary>Looks up a class's members ahead, as the first search takes long.</summary>
    internal static void FindMembers(Type type) => _ = (FindProperty(type, ""), FindMethod(type, ""));

    internal static PropertyInfo[] GetMarkedProperties(Type type, Type mark) => MarkedProperties.GetOrAdd(
        (type, mark), static key => [.. PropertiesOf(key.Class).Where(p => p.IsDefined(key.Mark, inherit: false))]);

    internal static FieldInfo[] GetMarkedFields(Type type, Type mark) => MarkedFields.GetOrAdd(
        (type, mark), static key => [.. FieldsOf(key.Class).Where(f => f.IsDefined(key.Mark, inherit: false))]);

    /// <summary>A delegate with the method's own signature.</summary>
    public static Delegate CreateDelegate(MethodInfo method, object target)
    {
        var type = Expression.GetDelegateType([.. method.GetParameters().Select(static p => p.ParameterType), method.ReturnType]);
        return method.CreateDelegate(type, method.IsStatic ? null : target);
    }

    private static IEnumerable<MethodInfo> MethodsOf(Type type, string name) => Methods.GetOrAdd(type, static t =>
        MembersOf(t, static c => c.GetMethods(Declared), static _ => false).ToLookup(static m => m.Name))[name];

    private static IEnumerable<PropertyInfo> PropertiesOf(Type type) =>
        MembersOf(type, static t => t.GetProperties(Declared), static p => p.GetAccessors().Any(static a => a.IsStatic))
            // An override takes the place of what it overrides.
            .DistinctBy(static p => p.GetAccessors()[0].GetBaseDefinition());

    private static IEnumerable<FieldInfo> FieldsOf(Type type) => MembersOf(type, static t => t.GetFields(Declared), static f => f.IsStatic);

    private static IEnumerable<T> MembersOf<T>(Type type, Func<Type, T[]> declared, Func<T, bool> isStatic) where T : MemberInfo
    {
        for (var ancestor = type; ancestor is not null; ancestor = ancestor.BaseType)
        {
            foreach (var member in declared(ancestor).OrderBy(static m => m.MetadataToken))
            {
                if (ancestor == type || !isStatic(member))
                {
                    yield return member;
                }
            }
        }
    }
}
