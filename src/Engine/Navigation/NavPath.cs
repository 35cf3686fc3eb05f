using System.Numerics;

namespace Skyline.Engine.Navigation;

/// <summary>A reusable buffer for the result of a path query.</summary>
public sealed class NavPath
{
    internal List<Vector3> Points { get; } = new(16);

    public NavPathStatus Status { get; internal set; }

    /// <summary>The start, every turn and the end; empty for an invalid path.</summary>
    public IReadOnlyList<Vector3> Corners => Points;

    /// <summary>The <see cref="NavigationSystem.Version"/> that the path was computed for.</summary>
    public int Version { get; internal set; }

    public void Clear()
    {
        Status = NavPathStatus.Invalid;
        Points.Clear();
    }
}
