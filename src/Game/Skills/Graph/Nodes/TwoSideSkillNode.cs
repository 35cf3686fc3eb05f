namespace Skyline.Skills.Graph.Nodes;

/// <summary>An action in the middle of a chain.</summary>
public abstract class TwoSideSkillNode : OutputSkillTaskNode;
