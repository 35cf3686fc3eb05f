using System.Numerics;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>A point or a direction in world space, worked out anew at every read.</summary>
public interface IPositionProvider
{
    Vector3 Position { get; }
}
