/*
 * Builds the connection that brings a view model's value to a view. Members declared as reactive
 * properties or collections go through TryBindReactive, plain properties through
 * TryBindProperties, and plain fields get nothing. Both paths learn the value type at run time and
 * ask MakerFor for the maker of that type, which then creates the generic connection with ordinary
 * constructor calls. A view without the named property yields null, except for collections, whose
 * connection receives the view and the name itself.
 */
using System.Collections.Concurrent;
using System.Reflection;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Ui.Framework.ViewBinding;

/// <summary>Connects values of view models with properties of views. What counts is the type that a member is declared with.</summary>
public static class DataUtility
{
    /// <summary>
    /// Shared by all threads, because windows can be prepared on one thread while another binds.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Maker> Makers = new();

    /// <summary>
    /// The reader is passed on as a delegate, so that properties and fields can share
    /// TryBindReactive.
    /// </summary>
    public static IBindingConnection? TryCreatePropertyConnection(object source, object target, PropertyInfo sourceProperty) =>
        IsReactiveProperty(sourceProperty.PropertyType) || IsReactiveCollection(sourceProperty.PropertyType)
            ? TryBindReactive(source, target, sourceProperty, sourceProperty.PropertyType, sourceProperty.GetValue)
            : TryBindProperties(source, target, GetTargetName(sourceProperty), sourceProperty.Name);

    public static IBindingConnection? TryCreateFieldConnection(object source, object target, FieldInfo sourceField) =>
        IsReactiveProperty(sourceField.FieldType) || IsReactiveCollection(sourceField.FieldType)
            ? TryBindReactive(source, target, sourceField, sourceField.FieldType, sourceField.GetValue)
            : null;

    /// <summary>The name in the member's attribute, else its own.</summary>
    public static string GetTargetName(MemberInfo member) =>
        member.GetCustomAttribute<DataBindingAttribute>(inherit: false)?.TargetName ?? member.Name;

    public static bool IsReactiveProperty(Type type) => ReflectionUtility.IsSubclassOfRawGeneric(typeof(IReactiveProperty<>), type);

    public static bool IsReactiveCollection(Type type) => ReflectionUtility.IsSubclassOfRawGeneric(typeof(IReactiveCollection<>), type);

    /// <summary>JIT-compiles what connects a member of this type.</summary>
    internal static void Precompile(Type memberType)
    {
        // Collections and plain values are skipped, since the maker's Precompile exercises only
        // the reactive property connection.
        if (IsReactiveProperty(memberType))
        {
            MakerFor(memberType.GetGenericArguments()[0]).Precompile();
        }
    }

    private static IBindingConnection? TryBindReactive(object model, object view, MemberInfo member, Type type, Func<object, object?> read)
    {
        var name = GetTargetName(member);
        // The value type is the first generic argument of the declared type:
        // IReactiveProperty<int> gives the maker for int. A reactive member must therefore be
        // declared with a type that has the value type as its first argument.
        var maker = MakerFor(type.GetGenericArguments()[0]);
        if (IsReactiveCollection(type))
        {
            // No property is looked up here; the name goes to the connection as it is.
            return maker.Collection(read(model), view, member.Name, name);
        }

        return ReflectionUtility.FindProperty(view.GetType(), name) is { } shown
            ? maker.Reactive(model, member.Name, read(model), view, shown)
            : null;
    }

    /// <summary>
    /// The value type comes from the view's property, not from the model's, and the model's
    /// property is passed on by name.
    /// </summary>
    private static IBindingConnection? TryBindProperties(object model, object view, string targetName, string sourcePropertyName) =>
        ReflectionUtility.FindProperty(view.GetType(), targetName) is { } shown
            ? MakerFor(shown.PropertyType).Plain(model, sourcePropertyName, view, shown)
            : null;

    /// <summary>
    /// Concurrent first calls may each create a maker, but one is stored and returned to all. That
    /// does no harm, because makers hold no state.
    /// </summary>
    private static Maker MakerFor(Type value) =>
        Makers.GetOrAdd(value, static type => (Maker)Activator.CreateInstance(typeof(Maker<>).MakeGenericType(type))!);

    /// <summary>Creates connections for one value type, so that reflection runs once per type instead of once per binding.</summary>
    private abstract class Maker
    {
        /// <summary>
        /// The non-generic face of the maker: callers that know the type only at run time pass
        /// plain objects, and the generic subclass restores the type.
        /// </summary>
        public abstract IBindingConnection Reactive(object model, string member, object? value, object view, PropertyInfo shown);

        public abstract IBindingConnection Collection(object? value, object view, string member, string targetName);

        public abstract IBindingConnection Plain(object model, string member, object view, PropertyInfo shown);

        /// <summary>Connects a value that nobody needs, and so compiles all that this takes.</summary>
        public abstract void Precompile();
    }

    private sealed class Maker<T> : Maker
    {
        public override IBindingConnection Reactive(object model, string member, object? value, object view, PropertyInfo shown) =>
            new ReactivePropertyDataConnection<T>(
                new ReactivePropertyBindTarget<T>(model, member, value), new PropertyBindTarget<T>(view, shown.Name, shown));

        /// <summary>
        /// Throws when the member holds null or a collection of another element type, so the
        /// mistake shows when the connection is created.
        /// </summary>
        public override IBindingConnection Collection(object? value, object view, string member, string targetName) =>
            new ReactiveCollectionDataConnection<T>(
                value as IReactiveCollection<T> ?? throw new InvalidOperationException($"Reactive collection {member} not found"),
                view, targetName);

        public override IBindingConnection Plain(object model, string member, object view, PropertyInfo shown) =>
            new PropertyDataConnection<T>(new PropertyBindTarget<T>(model, member), new PropertyBindTarget<T>(view, shown.Name, shown));

        public override void Precompile()
        {
            // The sample stands in for both the model and the view, so no real window is needed.
            var (value, view) = (new ReactiveProperty<T>(), new Sample());
            var connection = Reactive(view, nameof(value), value, view, typeof(Sample).GetProperty(nameof(Sample.Shown))!);
            connection.Bind();
            // Assigning and notifying are separate calls, so both run here while the connection is
            // bound. The value stays the default of its type throughout.
            value.Value = value.Value;
            value.SetAndNotify(value.Value);
            // Compiles the way out as well, so closing a window is prepared like opening it.
            connection.UnBind();
        }

        private sealed class Sample
        {
            /// <summary>
            /// Must be public, because GetProperty with only a name finds public properties.
            /// </summary>
            public T Shown { get; set; } = default!;
        }
    }
}
