using Skyline.Content.Characters;
using Skyline.Content.Characters.Pedestrians;
using Skyline.Engine.Animation;

namespace Skyline.Content.Tests.Characters;

public sealed class CastTests
{
    [Fact]
    public void Every_character_can_be_dressed_up()
    {
        var cast = new Cast();
        Assert.All(cast.Names, name => Assert.Equal(name, cast[name].Model.Name));
    }

    [Fact]
    public void Every_characters_body_and_gear_keep_their_triangle_budgets()
    {
        var cast = new Cast();
        var models = cast.Characters.Select(character => (character.Detail, cast[character.Appearances[^1].Name].Model)).ToArray();
        Assert.All(models, entry =>
        {
            var (detail, model) = entry;
            Assert.InRange(Triangles(model, 0), detail.Levels[0].Triangles * 0.9, detail.Levels[0].Triangles);
            Assert.InRange(Triangles(model, model.Levels.Count - 1), 200, detail.Levels[^1].Triangles);
            Assert.All(model.GearNames, gear => Assert.InRange(Triangles(model.Gear(gear), 0), 100, 700));
        });
    }

    [Fact]
    public void Passers_by_share_bodies_but_not_paint()
    {
        var models = new PedestrianModels();
        const int last = PedestrianModels.Count - 1;
        var (first, second) = (models.BodyOf(last), models[last]);
        Assert.Same(first.Levels.Finest, second.Levels.Finest);
        Assert.NotEqual(first.Texture.Pixels, second.Texture.Pixels);
        Assert.Same(second, models[last]);
    }

    [Fact]
    public void A_held_thing_goes_with_the_hand()
    {
        var model = new Cast()["City_Melee_GangRed"].Model;
        var pose = new Pose(model.Skeleton);
        var rest = model.Socket("RightPalm").PositionIn(pose);
        pose[HumanBone.RightUpperArm] = Skyline.Engine.Core.Numerics.Maths.Euler(0f, 0f, 120f);
        pose.Solve();
        Assert.True(model.Socket("RightPalm").PositionIn(pose).Y > rest.Y + 0.5f);
    }

    [Fact]
    public void An_unknown_name_is_told_with_those_that_there_are()
    {
        Assert.Contains("velkar_default", Assert.Throws<ArgumentException>(() => new Cast()["Nobody"]).Message);
        Assert.Contains("Baton", Assert.Throws<ArgumentException>(() => new ItemModels()["Nothing"]).Message);
    }

    private static int Triangles(CharacterModel model, int level) => model.Levels[level].Indices.Length / 3;
}
