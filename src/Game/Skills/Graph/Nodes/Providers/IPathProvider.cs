namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>An ordered list of points.</summary>
public interface IPathProvider
{
    IReadOnlyList<IPositionProvider> Path { get; }
}
