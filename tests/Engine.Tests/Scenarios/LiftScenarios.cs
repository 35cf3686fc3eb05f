/*
 * Plays a small scenario in which a lift carries a passenger, placed as its child, up two floors.
 * The calls only line up steps until Play runs them in order, so what one step creates is
 * available to the next.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Tests.Scenarios;

/// <summary>An example of how a scenario reads.</summary>
public sealed class LiftScenarios
{
    private sealed class Lift : Component
    {
        public float Floor { get; set; }

        /// <summary>
        /// Floors are 3 apart and the speed is 2 per second, so floor 2, at height 6, takes 3
        /// seconds, just within the 3.1 allowed below. The exact comparison with 6 relies on the
        /// movement ending on its target.
        /// </summary>
        protected override void OnStep() =>
            Object.Position = Maths.MoveTowards(Object.Position, new(0, Floor * 3, 0), 2 * Runtime.Clock.StepTime);
    }

    [Fact]
    public void A_lift_brings_its_passenger_up()
    {
        // Set by the first step; the later lambdas read it only when they run.
        Lift lift = null!;
        var passenger = new SceneObject("passenger");

        new Scenario("A lift brings its passenger up")
            .Do("build the lift", () => lift = Runtime.Current.Scenes.Add(new SceneObject("lift")).Add<Lift>())
            .Do("step in", () => Runtime.Current.Scenes.Add(passenger, lift.Object))
            .Expect("it waits on the ground", () => passenger.Position.Y == 0)
            .Do("press the button", () => lift.Floor = 2)
            .Until("the passenger is at the top", () => passenger.Position.Y == 6, within: 3.1)
            .Screenshot("the view from the top")
            .Always("it stays there", seconds: 1, () => passenger.Position.Y == 6)
            .Play();
    }
}
