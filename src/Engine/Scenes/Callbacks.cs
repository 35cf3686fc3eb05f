/*
 * Works out by reflection which callbacks a component class overrides and caches the answer as
 * flags, which Component tests before it invokes a physics callback.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Skyline.Engine.Scenes;

/// <summary>The callbacks that a component class overrides; only those are ever called.</summary>
[Flags]
internal enum Callbacks
{
    None = 0,
    Frame = 1,
    LateFrame = 2,
    Step = 4,
    TriggerEntered = 8,
    TriggerExited = 16,
    ContactBegan = 32,
    ContactEnded = 64,
    ControllerHit = 128,
    AfterCameras = 256,
}

/// <summary>Finds out once per class which callbacks it overrides.</summary>
internal static class CallbackTable
{
    private static readonly ConcurrentDictionary<Type, Callbacks> Known = new();

    /// <summary>
    /// The names must match Component's methods exactly: after a rename there, the flag would
    /// silently stay unset. Threads that race here may compute a class twice, with the same result.
    /// </summary>
    public static Callbacks Of(Type type) => Known.GetOrAdd(type, static t =>
        (Overrides(t, "OnFrame") ? Callbacks.Frame : 0)
        | (Overrides(t, "OnLateFrame") ? Callbacks.LateFrame : 0)
        | (Overrides(t, "OnAfterCameras") ? Callbacks.AfterCameras : 0)
        | (Overrides(t, "OnStep") ? Callbacks.Step : 0)
        | (Overrides(t, "OnTriggerEntered") ? Callbacks.TriggerEntered : 0)
        | (Overrides(t, "OnTriggerExited") ? Callbacks.TriggerExited : 0)
        | (Overrides(t, "OnContactBegan") ? Callbacks.ContactBegan : 0)
        | (Overrides(t, "OnContactEnded") ? Callbacks.ContactEnded : 0)
        | (Overrides(t, "OnControllerHit") ? Callbacks.ControllerHit : 0));

    /// <summary>
    /// Inherited methods are included, so an override in an intermediate base class counts. The
    /// base definition check rules out a method that merely has the same name.
    /// </summary>
    private static bool Overrides(Type type, string method) =>
        type.GetMethods(BindingFlags.Instance | BindingFlags.NonPublic).Any(own =>
            own.Name == method && own.DeclaringType != typeof(Component) && own.GetBaseDefinition().DeclaringType == typeof(Component));
}
