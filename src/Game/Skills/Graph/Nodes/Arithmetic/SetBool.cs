/*
 * On entry, writes the value that BoolValue holds at that moment to OutputValue; nothing is copied
 * again until the next entry.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Arithmetic;

/// <summary>Copies a flag.</summary>
public sealed class SetBool : TwoSideSkillNode
{
    public required BoolSharedVariable BoolValue { get; init; }

    public required BoolSharedVariable OutputValue { get; init; }

    protected override void OnEnter() => OutputValue.Value = BoolValue.Value;
}
