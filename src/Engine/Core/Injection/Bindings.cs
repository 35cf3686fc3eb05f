using Autofac;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Core.Injection;

/// <summary>
/// Filled by installers before a container is built. Binding order is the order of injected lists, hooks and scene object creation. The
/// last binding of a contract serves single requests.
/// </summary>
public sealed class Bindings
{
    private readonly List<Binding> _all = [];
    private readonly List<(SceneObject Tree, SceneObject? Parent)> _objects = [];

    internal Bindings(SignalBus signals) => Signals = signals;

    /// <summary>The container's own signal bus, on which installers declare its signals.</summary>
    public SignalBus Signals { get; }

    internal IReadOnlyList<Binding> All => _all;

    /// <summary>Objects added to the scene once everything is bound.</summary>
    internal IReadOnlyList<(SceneObject Tree, SceneObject? Parent)> Objects => _objects;

    /// <summary>Binds a class, whose constructor and marked methods are filled from the container.</summary>
    public Binding Bind<T>() where T : class => Add(typeof(T), static context => Injectable.Of(typeof(T)).Create(context));

    /// <summary>Binds an interface to the class that serves it.</summary>
    public Binding Bind<TContract, T>() where T : class, TContract => Bind<T>().As<TContract>();

    /// <summary>Binds an object that exists already.</summary>
    public Binding BindInstance<T>(T instance) where T : class => Add(typeof(T), _ => instance);

    /// <summary>Binds a getter, which may return null.</summary>
    public Binding BindGetter<T>(Func<Container, T?> get) where T : class =>
        Add(typeof(T), context => get(context.Resolve<Container>()));

    /// <summary>
    /// Instantiates a template and binds its main component. It is injected and added to the scene once everything is bound; without a
    /// parent it is persistent.
    /// </summary>
    public Binding BindObject<T>(ITemplate<T> template, SceneObject? parent = null) where T : class
    {
        var tree = template.Build();
        _objects.Add((tree, parent));
        return BindInstance(template.GetMainComponent(tree));
    }

    private Binding Add(Type type, Func<IComponentContext, object?> make)
    {
        var binding = new Binding(type, make);
        _all.Add(binding);
        return binding;
    }
}
