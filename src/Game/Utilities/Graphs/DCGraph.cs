namespace Skyline.Utilities.Graphs;

/// <summary>A directed graph that may contain cycles, such as pedestrian routes.</summary>
public sealed class DCGraph<TNode> : DirectedGraph<TNode> where TNode : class, DirectedGraph<TNode>.INode;
