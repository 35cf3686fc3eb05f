using Autofac;
using Skyline.Engine.Scenes;
using Skyline.Engine.Signals;

namespace Skyline.Engine.Composition;

/// <summary>
/// What installers fill before a container is built. The order of binding is the order of injected lists and of hooks, and in which
/// scene objects are made. Of several bindings for one contract the last one serves single requests.
/// </summary>
public sealed class Bindings
{
    private readonly List<Binding> _all = [];
    private readonly List<(SceneObject Tree, SceneObject? Parent)> _objects = [];

    internal Bindings(SignalBus signals) => Signals = signals;

    /// <summary>The container's own signal bus, on which installers declare its signals.</summary>
    public SignalBus Signals { get; }

    internal IReadOnlyList<Binding> All => _all;

    /// <summary>The objects that come into the scene once all is bound.</summary>
    internal IReadOnlyList<(SceneObject Tree, SceneObject? Parent)> Objects => _objects;

    /// <summary>Binds a class, whose constructor and marked methods are filled from the container.</summary>
    public Binding Bind<T>() where T : class => Add(typeof(T), static context => Injectable.Of(typeof(T)).Make(context));

    /// <summary>Binds an interface to the class that serves it.</summary>
    public Binding Bind<TContract, T>() where T : class, TContract => Bind<T>().As<TContract>();

    /// <summary>Binds an object that exists already.</summary>
    public Binding BindInstance<T>(T instance) where T : class => Add(typeof(T), _ => instance);

    /// <summary>Binds what a function finds; it may find nothing, and the consumer then receives null.</summary>
    public Binding BindGetter<T>(Func<Container, T?> get) where T : class =>
        Add(typeof(T), context => get(context.Resolve<Container>()));

    /// <summary>
    /// Makes an object from a template and binds its main component. It is injected and comes into the scene once all is bound;
    /// without a parent it outlives scenes.
    /// </summary>
    public Binding BindObject<T>(ITemplate<T> template, SceneObject? parent = null) where T : class
    {
        var tree = template.Build();
        _objects.Add((tree, parent));
        return BindInstance(template.MainOf(tree));
    }

    private Binding Add(Type type, Func<IComponentContext, object?> make)
    {
        var binding = new Binding(type, make);
        _all.Add(binding);
        return binding;
    }
}
