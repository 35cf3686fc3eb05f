using System.Numerics;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>A data node that no walk enters: other nodes read a point or a direction from it.</summary>
public abstract class AbstractPositionProviderTaskNode : BaseSkillTaskNode, IPositionProvider
{
    public abstract Vector3 Position { get; }
}
