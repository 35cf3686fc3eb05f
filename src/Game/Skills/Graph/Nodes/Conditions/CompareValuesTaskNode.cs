namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>The base of the comparisons.</summary>
public abstract class CompareValuesTaskNode : ConditionTaskNode;
