using Skyline.Content.City;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Missions.Stunts;

/// <summary>Velkar's scripted swings.</summary>
internal static class SwingStunts
{
    /// <summary>From the first ledge of Meridian Tower, past the corner of its neighbour, toward the park.</summary>
    public static readonly CurvedSwingStunt TowerDive =
        new(
            0, Places.LindenPark.Arena(), new(-37.7f, 110f, -166.6f), Heading: 35f, Depth: 58f, Length: 84f, Anchor: new(35f, -4f, 52f),

            // Leaves him facing the goal, because a new player doesn't steer yet.
            Bend: -62f);

    /// <summary>From a roof south of the market, down one washing line and under another.</summary>
    public static readonly WashingLineStunt WashingLine =
        new(
            1, Places.LanternMarket.Arena(), new(-3.4f, 18f, -63.6f), Heading: 0f, Depth: 8f, Length: 46f, Anchor: new(0f, 12f, 28f),
            new RopeRide(Length: 28f, Drop: 2f),

            // Between two strings of lanterns.
            Landing: new(0.4f, -6.2f, 15.6f))
        {
            Hints = (SwingStunt.LineHint, SwingStunt.LeaveLineHint),
        };

    /// <summary>From the unfinished block by the gasworks, on the hook of its crane.</summary>
    public static readonly SwingStunt CraneHook =
        new(2, Places.Bridge(3), new(-223f, 52f, 122f), Heading: 112f, Depth: 17f, Length: 48f, Anchor: new(-3.8f, 10f, 22.7f))
        {
            Hints = (SwingStunt.HookHint, SwingStunt.UnhookHint),
        };

    public static AnimationSet AddSwingStunts(this AnimationSet set, ClipLibrary clips) =>
        set.On(SwingStunt.Trigger, clips[TowerDive.Clip], clips[WashingLine.Clip], clips[CraneHook.Clip]);
}
