namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Does nothing; a place for branches to meet.</summary>
public sealed class SetStateTaskNode : UnitTaskNode;
