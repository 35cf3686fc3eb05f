using System.Collections;
using System.Numerics;
using Skyline.Utilities.Geometry;
using Skyline.World.Cars;
using Skyline.World.Roads;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Waits for the fleeing car on its route, and zips onto it.</summary>
internal sealed class ChaseTask(GameDriver game, GamepadBot bot) : IAutopilotTask
{
    private const float TooHigh = 20f;

    public bool IsDue => game.HasControl && !game.Hero.State.IsCinematicPlaying && Car is { State.IsCrashed: false };

    private ICar? Car => game.Service<IMissionCarsRepository>().HidingFromChaseCar;

    public IEnumerator Play()
    {
        if (game.HeroName != "Velkar")
        {
            yield return bot.Become("Velkar");
        }

        var (car, roads) = (Car!, game.Service<IRoadsSystemService>());
        var (road, _) = roads.GetCloseRoadAndLane(car, game.Position);
        var ambush = road.Roadside.GetPoint(0.7f).ToHorizontalVector2();
        if (Vector2.Distance(ambush, game.Position.ToHorizontalVector2()) > 60f)
        {
            yield return bot.Travel(ambush);
        }

        yield return bot.GoTo(ambush, within: 3f);
        while (game.Position.Y < TooHigh)
        {
            yield return bot.ZipTo(() => car.Handle!.Position);
        }

        // He has ended up on a wall or a roof: he comes down and tries again.
        yield return bot.Wander(25f);
    }
}
