using System.Reflection;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Play.Tests.Endurance;

/// <summary>What holds for memory: nobody listens to something twice or after his end, and the heap doesn't grow.</summary>
internal sealed class MemoryInvariants(FaultList faults)
{
    private const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>In MB, for what is loaded at its first use and then kept: textures, screens, clips and a district's navigation mesh.</summary>
    private const int LazyLoading = 48;

    private static readonly Dictionary<Type, FieldInfo[]> References = [];

    private readonly List<long> _heaps = [];
    private HashSet<Delegate> _late = [];

    /// <summary>Call it once a minute: it visits all that the game holds.</summary>
    public void Check()
    {
        CheckHeap();
        CheckSubscriptions();
    }

    private void CheckHeap()
    {
        _heaps.Add((GC.GetTotalMemory(forceFullCollection: true) - Runtime.Current.Ui.AtlasSizeInBytes) >> 20);

        // Not one sample: the heap drops for a while whenever the runtime trims its idle array pools.
        if (_heaps[^1] > _heaps.Take(_heaps.Count / 2 + 1).Max() + LazyLoading)
        {
            faults.Note("The heap grows", $"in MB, by minute: {string.Join(' ', _heaps)}");
        }
    }

    private void CheckSubscriptions()
    {
        var late = new HashSet<Delegate>();
        var root = Runtime.Current;
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance) { root, this };
        var open = new Stack<object>([root]);
        while (open.TryPop(out var next))
        {
            foreach (var (field, value) in ReferencesOf(next))
            {
                if (field is not null && HandlersIn(field, value) is { Length: > 0 } handlers)
                {
                    CheckHandlers($"{next.GetType().Name}.{field.Name}", handlers, late);
                }

                // What only the dead refer to goes with them.
                if (value is not (Component { IsAlive: false } or IUnit { IsExist: false })
                    && (value.GetType().IsValueType || seen.Add(value)))
                {
                    open.Push(value);
                }
            }
        }

        _late = late;
    }

    private void CheckHandlers(string source, Delegate[] handlers, HashSet<Delegate> late)
    {
        foreach (var same in handlers.Where(static handler => handler.Target is not null).GroupBy(static handler => handler))
        {
            var listener = $"{same.Key.Target!.GetType().Name}.{same.Key.Method.Name} listens to {source}";
            if (same.Count() > 1)
            {
                faults.Note($"{listener} more than once", $"{same.Count()} times");
            }

            // Whoever has just gone may still be on his way out.
            if (same.Key.Target is Component { IsAlive: false } && late.Add(same.Key) && _late.Contains(same.Key))
            {
                faults.Note($"{listener} a minute after its end", "");
            }
        }
    }

    /// <summary>The subscribers that a field holds: those of an event, or those of a signal or a reactive value.</summary>
    private static Delegate[] HandlersIn(FieldInfo field, object value) => value switch
    {
        MulticastDelegate handlers => handlers.GetInvocationList(),
        object[] subscriptions when field.DeclaringType!.Assembly == typeof(Runtime).Assembly
            && subscriptions.GetType().GetElementType()!.DeclaringType is not null =>
            [.. subscriptions.Select(HandlerOf).OfType<Delegate>()],
        _ => [],
    };

    private static Delegate? HandlerOf(object subscription)
    {
        var parts = ReferencesOf(subscription).Select(static reference => reference.Value).ToArray();
        return parts.OfType<Delegate>().FirstOrDefault()
            ?? parts.SelectMany(ReferencesOf).Select(static reference => reference.Value).OfType<Delegate>().FirstOrDefault();
    }

    private static IEnumerable<(FieldInfo? Field, object Value)> ReferencesOf(object value)
    {
        switch (value)
        {
            case Delegate handlers:
                return handlers.GetInvocationList().Where(static handler => handler.Target is not null)
                    .Select(static handler => ((FieldInfo?)null, handler.Target!));
            case Array items:
                return MayRefer(items.GetType().GetElementType()!)
                    ? items.Cast<object?>().OfType<object>().Select(static item => ((FieldInfo?)null, item))
                    : [];
            default:
                return FieldsOf(value.GetType()).Select(field => ((FieldInfo?)field, field.GetValue(value)!))
                    .Where(static reference => reference.Item2 is not null);
        }
    }

    private static FieldInfo[] FieldsOf(Type type)
    {
        if (!References.TryGetValue(type, out var fields))
        {
            FieldInfo[] inherited = type.BaseType is { } parent ? FieldsOf(parent) : [];
            References[type] = fields = [.. inherited, .. type.GetFields(Fields).Where(static field => MayRefer(field.FieldType))];
        }

        return fields;
    }

    private static bool MayRefer(Type type) =>
        !(type.IsPrimitive || type.IsEnum || type.IsPointer || type.IsByRefLike || type == typeof(string)
            || type.IsAssignableTo(typeof(MemberInfo)));
}
