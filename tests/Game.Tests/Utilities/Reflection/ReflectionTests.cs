using Skyline.TestSupport;
using Skyline.Utilities.Reflection;

namespace Skyline.Tests.Utilities.Reflection;

public sealed class ReflectionTests : GameTest
{
    private class Named
    {
        private string _name = "none";

        public string Name => _name;

        public void Rename(string name) => _name = name;
    }

    private sealed class Team : Named
    {
        public List<Named> Members { get; init; } = [];

        public int[] Scores { get; init; } = [];
    }

    [Fact]
    public void Fields_are_found_in_base_classes_and_missing_ones_are_logged()
    {
        var team = new Team();
        ReflectionUtility.SetInstanceField(team, "_name", "Owls");
        Assert.Equal("Owls", ReflectionUtility.GetInstanceField(team, "_name"));
        Assert.Null(ReflectionUtility.GetInstanceField(team, "_colour"));
        Assert.Equal(["Field with name _colour not found in type Team"], Logged);

        Assert.Equal(typeof(ReflectionTests), ReflectionUtility.FindType(typeof(ReflectionTests).FullName!));
        Assert.Null(ReflectionUtility.FindType("Nothing"));
        Assert.True(ReflectionUtility.IsGenericList(team.Members.GetType()));
    }

    [Fact]
    public void A_clone_shares_nothing_and_keeps_circles()
    {
        var team = new Team { Scores = [1, 2] };
        team.Members.AddRange([team, new Named()]);
        var clone = ObjectCloner.DeepClone(team);
        clone.Members[1].Rename("Ann");
        clone.Scores[0] = 9;

        Assert.Same(clone, clone.Members[0]);
        Assert.Equal(("none", 1), (team.Members[1].Name, team.Scores[0]));
    }
}
