namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>A data node that no walk enters: other nodes read a path from it.</summary>
public abstract class AbstractPathProviderTaskNode : BaseSkillTaskNode, IPathProvider
{
    public abstract IReadOnlyList<IPositionProvider> Path { get; }
}
