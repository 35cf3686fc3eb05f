using System.Collections.Concurrent;
using System.Reflection;

namespace Skyline.Engine.Scenes;

/// <summary>The per-frame callbacks that a component class overrides; only those are ever walked.</summary>
[Flags]
internal enum Callbacks
{
    None = 0,
    Frame = 1,
    LateFrame = 2,
    Step = 4,
}

/// <summary>Finds out once per class which callbacks it overrides.</summary>
internal static class CallbackTable
{
    private static readonly ConcurrentDictionary<Type, Callbacks> Known = new();

    public static Callbacks Of(Type type) => Known.GetOrAdd(type, static t =>
        (Overrides(t, "OnFrame") ? Callbacks.Frame : 0)
        | (Overrides(t, "OnLateFrame") ? Callbacks.LateFrame : 0)
        | (Overrides(t, "OnStep") ? Callbacks.Step : 0));

    private static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes)!.DeclaringType != typeof(Component);
}
