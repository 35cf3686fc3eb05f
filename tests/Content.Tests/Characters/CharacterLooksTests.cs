using Skyline.Content.Characters;
using Skyline.Engine.Animation;

namespace Skyline.Content.Tests.Characters;

public sealed class CharacterLooksTests
{
    [Fact]
    public void Every_character_can_be_dressed_up()
    {
        var looks = new CharacterLooks();
        Assert.Superset(new HashSet<string> { "Velkar", "Quillon", "Gromdar", "Tolvark", "Valdric", "Ylvra" }, looks.Names.ToHashSet());
        Assert.All(looks.Names, name => Assert.Equal(name, looks[name].Name));
    }

    [Theory]
    [InlineData("Velkar", 6000)]
    [InlineData("Valdric", 6000)]
    [InlineData("City_ShieldandBaton_Swat", 1500)]
    public void Bodies_and_gear_keep_their_budgets_of_triangles(string name, int budget)
    {
        var look = new CharacterLooks()[name];
        CharacterLooks.Grow([look, .. look.GearNames.Select(look.Gear)]);
        Assert.InRange(Triangles(look, 0), budget * 0.9, budget);
        Assert.InRange(Triangles(look, look.Levels.Count - 1), 200, 300);
        Assert.All(look.GearNames, gear => Assert.InRange(Triangles(look.Gear(gear), 0), 100, 700));
    }

    [Fact]
    public void Passers_by_share_bodies_but_not_paint()
    {
        var looks = new CharacterLooks();
        var (first, second) = (looks.PasserBy(3), looks.PasserBy(11));
        Assert.Same(first.Levels.Finest, second.Levels.Finest);
        Assert.NotEqual(first.Texture.Pixels, second.Texture.Pixels);
        Assert.Same(first, looks.PasserBy(3));
    }

    [Fact]
    public void A_held_thing_goes_with_the_hand()
    {
        var look = new CharacterLooks()["Scrapper"];
        var pose = new Pose(look.Skeleton);
        var rest = look.Socket("RightPalm").PositionIn(pose);
        pose[HumanBone.RightUpperArm] = Skyline.Engine.Core.Numerics.Maths.Euler(0f, 0f, 120f);
        pose.Solve();
        Assert.True(look.Socket("RightPalm").PositionIn(pose).Y > rest.Y + 0.5f);
    }

    [Fact]
    public void An_unknown_name_is_told_with_those_that_there_are()
    {
        Assert.Contains("Velkar", Assert.Throws<ArgumentException>(() => new CharacterLooks()["Nobody"]).Message);
        Assert.Contains("Baton", Assert.Throws<ArgumentException>(() => new ItemModels()["Nothing"]).Message);
    }

    private static int Triangles(CharacterModel look, int level) => look.Levels[level].Indices.Length / 3;
}
