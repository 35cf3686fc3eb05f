namespace Skyline.Skills.Graph.Nodes.Launchers;

/// <summary>Flies straight on, unless it is given a unit to home on.</summary>
public sealed class ForwardProjectileMovementGeneratorTaskNode : ToUnitProjectileMovementGeneratorTaskNode;
