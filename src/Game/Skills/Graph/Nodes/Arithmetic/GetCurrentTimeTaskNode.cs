/*
 * Stores the clock's time on entering the node, narrowed to a float, so fine steps get lost as the
 * time grows.
 */
using Skyline.Engine.Core;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Arithmetic;

/// <summary>Reads the game time in seconds.</summary>
public sealed class GetCurrentTimeTaskNode : TwoSideSkillNode
{
    public required FloatSharedVariable OutputTime { get; init; }

    protected override void OnEnter() => OutputTime.Value = (float)Runtime.Current.Clock.GameTime;
}
