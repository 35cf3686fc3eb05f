/*
 * Compares three ways to get a UnitEvents that needs a World held by a parent container. Start
 * builds two parents that know World, the engine's container and a bare Autofac one. BareChild and
 * Child each open a child, register UnitEvents in it, resolve it and dispose the child;
 * Instantiate asks the parent for the object without a child.
 */
using Autofac;
using BenchmarkDotNet.Attributes;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Container = Skyline.Engine.Core.Injection.Container;

namespace Skyline.Benchmarks.Engine;

/// <summary>What each new unit costs the container: a child with one service of its own, beside the bare registry's child.</summary>
[MemoryDiagnoser]
public class ContainerBenchmarks
{
    private sealed class World;

    /// <summary>
    /// World comes in through the constructor, so resolving this from a child makes the lookup
    /// reach the parent's registration too.
    /// </summary>
    private sealed class UnitEvents(World world)
    {
        public World World { get; } = world;
    }

    private sealed class Installer : IInstaller
    {
        public void InstallBindings(Bindings bindings) => bindings.Bind<World>().AsSelf();
    }

    private Runtime _runtime = null!;
    private Container _container = null!;
    private IContainer _bare = null!;

    [GlobalSetup]
    public void Start()
    {
        _runtime = new Runtime();
        _container = Container.Start(_runtime, new Installer());
        var builder = new ContainerBuilder();
        builder.RegisterType<World>().SingleInstance();
        _bare = builder.Build();
    }

    [GlobalCleanup]
    public void End()
    {
        _container.Dispose();
        _runtime.Dispose();
    }

    [Benchmark(Baseline = true)]
    public object BareChild()
    {
        using var child = _bare.BeginLifetimeScope(builder => builder.RegisterType<UnitEvents>().SingleInstance());
        return child.Resolve<UnitEvents>();
    }

    [Benchmark]
    public object Child()
    {
        using var child = _container.CreateChild(bindings => bindings.Bind<UnitEvents>().AsSelf());
        return child.Resolve<UnitEvents>();
    }

    [Benchmark]
    public object Instantiate() => _container.Instantiate<UnitEvents>();
}
