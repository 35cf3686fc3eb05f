using System.Diagnostics.CodeAnalysis;

namespace Skyline.Engine.Scenes;

/// <summary>Something of a scene that can be destroyed while others still hold a reference to it.</summary>
public interface IMortal
{
    bool IsAlive { get; }
}

/// <summary>The one test for "none or gone".</summary>
public static class MortalExtensions
{
    /// <summary>True for anything that is there and, where it can be destroyed, was not.</summary>
    public static bool Exists([NotNullWhen(true)] this object? thing) => thing is not null && thing is not IMortal { IsAlive: false };
}
