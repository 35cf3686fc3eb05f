namespace Skyline.Utilities.Graphs;

/// <summary>A graph whose edges may lead round in circles, such as the ways of pedestrians.</summary>
public sealed class DCGraph<TNode> : DirectedGraph<TNode> where TNode : class, DirectedGraph<TNode>.INode;
