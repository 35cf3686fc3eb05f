using Autofac;
using Autofac.Builder;

namespace Skyline.Engine.Core.Injection;

/// <summary>A factory and the contracts it serves. By default it creates one shared instance on first request.</summary>
public sealed class Binding
{
    private readonly Type _type;
    private readonly Func<IComponentContext, object?> _factory;
    private readonly List<Type> _contracts = [];
    private bool _isPerRequest;
    private object? _id;

    internal Binding(Type type, Func<IComponentContext, object?> make)
    {
        _type = type;
        _factory = make;
    }

    /// <summary>The shared object, once it was made.</summary>
    internal object? Shared { get; private set; }

    /// <summary>Serves one contract, which may be the class itself.</summary>
    public Binding As<TContract>()
    {
        if (!typeof(TContract).IsAssignableFrom(_type))
        {
            throw new InvalidOperationException($"{_type} can't be bound as {typeof(TContract)}.");
        }

        _contracts.Add(typeof(TContract));
        return this;
    }

    public Binding AsSelf()
    {
        _contracts.Add(_type);
        return this;
    }

    /// <summary>Serves every interface of the class and takes part in the container's hooks.</summary>
    public Binding AsInterfaces()
    {
        _contracts.AddRange(_type.GetInterfaces());
        return this;
    }

    /// <inheritdoc cref="AsInterfaces"/>
    public Binding AsInterfacesAndSelf() => AsSelf().AsInterfaces();

    /// <summary>Creates a new instance, or calls the getter, for every request.</summary>
    public Binding PerRequest()
    {
        _isPerRequest = true;
        return this;
    }

    /// <summary>Serves only requests with this id, an enum value or a string.</summary>
    public Binding WithId(object id)
    {
        _id = id;
        return this;
    }

    public override string ToString() => _type.Name;

    /// <summary>Whether the container calls this lifecycle interface on the shared instance.</summary>
    internal bool HasHook(Type hook) => !_isPerRequest && _contracts.Contains(hook);

    internal void Register(ContainerBuilder builder)
    {
        var registration = RegistrationBuilder.ForDelegate(_type, (context, _) => Create(context));
        registration.As(
            [.. _contracts.Select(contract => Dependency.ServiceOf(contract, _id)), Dependency.ServiceOf(typeof(object), this)]);
        registration.ExternallyOwned();
        if (!_isPerRequest)
        {
            registration.SingleInstance();
        }

        builder.RegisterCallback(registry => RegistrationBuilder.RegisterSingleComponent(registry, registration));
    }

    private object Create(IComponentContext context)
    {
        var created = _factory(context);
        Shared = _isPerRequest ? null : created;
        return created ?? Dependency.NullSentinel;
    }
}
