/*
 * Loads a planned city and flies a hero through 20 of its streets, each five blocks long. Every
 * flight has to arrive and keep its height and speed, while lifts and the gaps between swings are
 * judged as averages over all flights.
 */
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Lighting;
using Skyline.Engine.Running;

namespace Skyline.Tests.Skills.Traversal;

public sealed class StreetSwingTests : GameTest
{
    private const int Blocks = 5;
    private const int Streets = 20;

    [Fact]
    public void Holding_one_button_carries_a_hero_through_any_street()
    {
        var plan = CityPlanner.Make();
        LoadCity(plan);
        var lines = StreetLine.Find(plan, Blocks).Where(line => SwingFlight.FindEdge(plan, line) is not null).ToList();
        var flights = new List<SwingFlight>();
        for (var i = 0; i < Streets; i++)
        {
            // Spreads the picks evenly over the list: of 60 lines it takes 0, 3, 6 and so on up to
            // 57.
            var line = lines[i * lines.Count / Streets];
            var flight = new SwingFlight(line, SwingFlight.FindEdge(plan, line)!.Value);
            flight.Fly();
            flights.Add(flight);
            Assert.True(flight.HasArrived, $"{flight}");
            Assert.True(flight.Lowest > 3f, $"{flight}");
            Assert.True(flight.Speed is > 25f and < 42f, $"{flight}");
        }

        Assert.InRange(flights.SelectMany(flight => flight.Lifts).Average(), 8f, 15f);
        // Pairs each swing with the next, so swings at 1, 3 and 6 give gaps of 2 and 3.
        Assert.InRange(flights.SelectMany(flight => flight.Swings.Zip(flight.Swings.Skip(1), (a, b) => b - a)).Average(), 2f, 3.5f);
    }

    private void LoadCity(CityPlan plan)
    {
        CityScene.Declare(Game, () => plan, new CityPalettes().Day);
        var loading = Game.Scenes.LoadAsync(CityScene.Name);
        // Plays frames until the load is complete, so no flight starts in a half-loaded city.
        while (!loading.IsCompleted)
        {
            Frames(1);
        }
    }
}
