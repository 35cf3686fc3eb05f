using Skyline.Utilities.Graphs;

namespace Skyline.Tests.Utilities.Graphs;

public class GraphTests
{
    private sealed class Skill(string name) : DAGraph<Skill>.INode
    {
        private readonly string _name = name;

        public static implicit operator Skill(string name) => new(name);

        public bool Equals(Skill x) => _name == x._name;

        public override string ToString() => _name;
    }

    private readonly DAGraph<Skill> _tree = new();

    [Fact]
    public void A_tree_knows_parents_children_and_roots()
    {
        _tree.AddNode("punch", ["kick", "kick", "throw"]);
        _tree.AddNode("kick", ["spin"]);
        _tree.AddNode("block", []);

        Assert.Equal("kick throw", Names(_tree.GetOutgoingNodes("punch")));
        Assert.Equal("kick", Names(_tree.GetIncomingNodes("spin")));
        Assert.Equal("punch block", Names(_tree.GetRootNodes()));
        Assert.Equal("", Names(_tree.GetOutgoingNodes("jump")));
        Assert.True(_tree.PathExists("punch", "spin"));
        Assert.False(_tree.PathExists("spin", "punch"));
        Assert.Equal((3, false), (_tree.NodesCount, _tree.ContainsNode("spin")));
    }

    [Fact]
    public void A_circle_is_refused_and_changes_nothing()
    {
        _tree.AddNode("a", ["b"]);
        _tree.AddNode("b", ["c"]);

        AssertRefused("Adding this node with outgoing neighbors causes a cycle", () => _tree.AddNode("c", ["a"]));
        AssertRefused("Adding this node with outgoing neighbors causes a cycle", () => _tree.AddNode("d", ["d"]));
        AssertRefused("The provided node is already exists", () => _tree.AddNode("a", ["a"]));
        Assert.Equal("a", Names(_tree.GetRootNodes()));
        Assert.Equal(2, _tree.NodesCount);
    }

    [Fact]
    public void A_removed_node_takes_its_edges_along_and_leaves_its_targets()
    {
        _tree.AddNode("a", ["b"]);
        _tree.AddNode("b", ["c"]);
        var children = _tree.GetOutgoingNodes("a");
        _tree.RemoveNode("b");

        Assert.Empty(children);
        Assert.Equal("a c", Names(_tree.GetRootNodes()));
        AssertRefused("Node does not exist", () => _tree.RemoveNode("c"));
    }

    [Fact]
    public void Ways_may_lead_round_in_circles()
    {
        var ways = new DCGraph<Skill>();
        ways.AddNode("a", ["a", "b"]);
        ways.AddNode("b", ["a"]);
        Assert.True(ways.PathExists("b", "b"));
        Assert.False(ways.PathExists("a", "c"));

        ways.RemoveNode("a");
        Assert.Empty(ways.GetOutgoingNodes("b"));
    }

    private static string Names(IEnumerable<Skill> skills) => string.Join(' ', skills);

    private static void AssertRefused(string message, Action change) =>
        Assert.Equal(message, Assert.ThrowsAny<ArgumentException>(change).Message);
}
