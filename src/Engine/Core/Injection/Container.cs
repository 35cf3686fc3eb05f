using System.Numerics;
using System.Runtime.ExceptionServices;
using Autofac;
using Autofac.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Core.Injection;

/// <summary>
/// The dependency injection container; also ticks its services. Exceptions from constructors, injection and hooks reach the caller
/// unwrapped.
/// </summary>
public sealed class Container : IInjector, IDisposable
{
    private readonly Runtime _runtime;
    private readonly Bindings _bindings;
    private readonly ILifetimeScope _scope;
    private ServiceTicks? _ticks;

    private Container(Runtime runtime, Bindings bindings, Func<Action<ContainerBuilder>, ILifetimeScope> open)
    {
        _runtime = runtime;
        _bindings = bindings;
        _scope = open(builder =>
        {
            builder.RegisterInstance(this).ExternallyOwned();
            builder.RegisterInstance(bindings.Signals).ExternallyOwned();
            foreach (var binding in bindings.All)
            {
                binding.Register(builder);
            }
        });
    }

    /// <summary>
    /// Lets all installers bind, in their order, and builds the game's container from it. Then the scene objects they asked for
    /// are injected and created, and the initialize hooks run.
    /// </summary>
    public static Container Start(Runtime runtime, params IEnumerable<IInstaller> installers)
    {
        var bindings = new Bindings(new SignalBus());
        foreach (var installer in installers)
        {
            installer.InstallBindings(bindings);
        }

        var container = new Container(runtime, bindings, static fill =>
        {
            var builder = new ContainerBuilder();
            fill(builder);
            return builder.Build();
        });

        try
        {
            container.Run();
        }
        catch
        {
            container.Dispose();
            throw;
        }

        return container;
    }

    /// <summary>Creates a child container and signal bus that fall back to this one. Its services are not ticked.</summary>
    public Container CreateChild(Action<Bindings> bind)
    {
        var bindings = new Bindings(new SignalBus(_bindings.Signals));
        bind(bindings);
        return new Container(_runtime, bindings, _scope.BeginLifetimeScope);
    }

    /// <summary>What is bound to a contract; null only where a getter found nothing.</summary>
    public T Resolve<T>(object? id = null) where T : class => Unwrapped(() => (T)Dependency.Resolve(_scope, typeof(T), id)!);

    /// <summary>All that is bound to a contract, in order of binding.</summary>
    public IReadOnlyList<T> ResolveAll<T>() where T : class => Unwrapped(_scope.Resolve<IReadOnlyList<T>>);

    /// <summary>Resolves every binding and lists those that fail, to find missing dependencies early.</summary>
    public IReadOnlyList<string> Validate()
    {
        var faults = new List<string>();
        foreach (var binding in _bindings.All)
        {
            try
            {
                Resolve<object>(binding);
            }
            catch (Exception error)
            {
                faults.Add($"{binding}: {error.Message}");
            }
        }

        return faults;
    }

    /// <summary>
    /// Makes a new object of a class that need not be bound. Given arguments go to the first constructor parameters that can take them.
    /// </summary>
    public T Instantiate<T>(params object[] given) where T : class => (T)Instantiate(typeof(T), given);

    /// <inheritdoc cref="Instantiate{T}"/>
    public object Instantiate(Type type, params object[] given) => Unwrapped(() => Injectable.Of(type).Create(_scope, given));

    public void Inject(object target) => Unwrapped(() =>
    {
        Injectable.Of(target.GetType()).Inject(target, _scope);
        return target;
    });

    /// <summary>Instantiates a template with injection from this container. Without a parent or a scene it is persistent.</summary>
    public T InstantiateTemplate<T>(
        ITemplate<T> template, Vector3? position = null, Quaternion? rotation = null, SceneObject? parent = null,
        bool active = true, Scene? scene = null) where T : class =>
        _runtime.Scenes.Instantiate(template, position, rotation, parent, active, scene ?? _runtime.Scenes.Persistent, injector: this);

    /// <summary>Runs the dispose hooks of the services that were made.</summary>
    public void Dispose()
    {
        _ticks?.Stop();
        foreach (var binding in _bindings.All.Where(static b => b.HasHook(typeof(IDisposable))))
        {
            try
            {
                (binding.Shared as IDisposable)?.Dispose();
            }
            catch (Exception error)
            {
                Log.Error($"{binding.Shared}, while it ended", error);
            }
        }

        if (_runtime.Scenes.Injector == this)
        {
            _runtime.Scenes.Injector = null;
        }

        _scope.Dispose();
    }

    /// <summary>Autofac wraps an exception once for each service being resolved.</summary>
    private static T Unwrapped<T>(Func<T> resolve)
    {
        try
        {
            return resolve();
        }
        catch (DependencyResolutionException error) when (error.InnerException is not null)
        {
            Exception cause = error;
            while (cause is DependencyResolutionException { InnerException: { } inner })
            {
                cause = inner;
            }

            ExceptionDispatchInfo.Throw(cause);
            throw;
        }
    }

    private void Run()
    {
        _runtime.Scenes.Injector = this;
        foreach (var (tree, parent) in _bindings.Objects)
        {
            _runtime.Scenes.Add(tree, parent, _runtime.Scenes.Persistent);
        }

        var starting = ServicesWith<IInitialize>();
        _ticks = new ServiceTicks(
            _runtime, ServicesWith<ITick>(), ServicesWith<ILateTick>(), ServicesWith<IAfterCamerasTick>(), ServicesWith<IFixedTick>());
        foreach (var service in starting)
        {
            service.Initialize();
        }
    }

    private T[] ServicesWith<T>() where T : class =>
        [.. _bindings.All.Where(static b => b.HasHook(typeof(T))).Select(b => Resolve<object>(b)).OfType<T>()];
}
