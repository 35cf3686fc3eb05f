using System.Diagnostics.CodeAnalysis;

namespace Skyline.Engine.Scenes;

/// <summary>Something that can be destroyed while others still hold a reference to it.</summary>
public interface IDestroyable
{
    bool IsAlive { get; }
}

/// <summary>Null check that also treats destroyed objects as missing.</summary>
public static class DestroyableExtensions
{
    /// <summary>True if the object is neither null nor destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this object? thing) => thing is not null && thing is not IDestroyable { IsAlive: false };
}
