namespace Skyline.Skills.Graph.Nodes.Arithmetic;

/// <summary>Combines two numbers into a variable.</summary>
public abstract class NumberOperationTaskNode : TwoSideSkillNode;
