using Skyline.Engine.Core;
using Skyline.Engine.Desktop;
using Skyline.Engine.Scenarios;
using Skyline.Showroom.StreetCorner;

namespace Skyline.Play.Tests;

public sealed class StreetCornerScenarios
{
    [Fact]
    public void A_street_corner_can_be_looked_at() => Stage.Play(new Scenario("A street corner")
        .Do("open it", static () => StreetCornerScene.Open(Runtime.Current))
        .Wait(1)
        .Expect("something is there to be drawn", static () => Runtime.Current.Rendering.InstanceSets.Length > 0)
        .Screenshot("after a second"));
}
