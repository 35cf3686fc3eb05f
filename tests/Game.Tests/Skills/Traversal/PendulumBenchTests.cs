/*
 * Lets a pendulum swing from one side of a pivot at the origin and checks where it is after 138
 * frames.
 */
using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Skills.Traversal.Swinging;
using Skyline.TestSupport;

namespace Skyline.Tests.Skills.Traversal;

public sealed class PendulumBenchTests : GameTest
{
    [Fact]
    public void A_bare_pendulum_rises_on_the_other_side_about_as_high_as_it_began()
    {
        var bob = Game.Scenes.Add(new SceneObject("Bob") { Position = new Vector3(3f, -4f, 0f) });
        var pivot = new SceneObject("Pivot");
        pivot.Add(new PendulumTest { Pivot = pivot, Bob = bob });
        Game.Scenes.Add(pivot);

        Frames(138);

        // The rope is 5 long, as 3² + 4² = 5²; at that length an X near -3 puts the bob near its
        // first height.
        Assert.InRange(bob.Position.Length(), 4.95f, 5.001f);
        Assert.InRange(bob.Position.X, -3.2f, -2.7f);
    }
}
