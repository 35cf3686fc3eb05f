namespace Skyline.Skills.Graph.Nodes;

/// <summary>Where the main walk begins.</summary>
public sealed class StartTaskNode : OutputSkillTaskNode;
