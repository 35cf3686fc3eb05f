/*
 * Gives MoveByPathTaskNode no stops between its start and its target.
 */
namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>A path without points.</summary>
public sealed class EmptyPathProviderTaskNode : AbstractPathProviderTaskNode
{
    public override IReadOnlyList<IPositionProvider> Path => [];
}
