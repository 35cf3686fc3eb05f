using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>One direction of a street: its lanes from the middle outward, and the strip where cars park. Cars keep to the right.</summary>
public sealed class Carriageway
{
    internal Carriageway(StreetSection street, bool isForward)
    {
        Street = street;
        IsForward = isForward;
        var profile = street.Profile;
        Lanes = [.. Enumerable.Range(0, profile.Lanes).Select(i => LaneAt(profile.MedianWidth * 0.5f + (i + 0.5f) * profile.LaneWidth))];
        Roadside = LaneAt((profile.RoadWidth - profile.ParkingWidth) * 0.5f);
    }

    public StreetSection Street { get; }

    /// <summary>True where cars drive the way the street runs.</summary>
    public bool IsForward { get; }

    public Crossing Start => IsForward ? Street.From : Street.To;

    public Crossing End => IsForward ? Street.To : Street.From;

    public IReadOnlyList<Lane> Lanes { get; }

    public Lane Roadside { get; }

    /// <summary>The roads that can be entered at this one's end: all but the way back.</summary>
    public IReadOnlyList<Carriageway> Exits { get; private set; } = [];

    /// <summary>Both directions of every street, with their exits. The road system and its masks keep this order.</summary>
    internal static IReadOnlyList<Carriageway> AllOf(IEnumerable<StreetSection> streets)
    {
        Carriageway[] all = [.. streets.SelectMany(static s => new[] { new Carriageway(s, isForward: true), new(s, isForward: false) })];
        var byStart = all.ToLookup(road => road.Start);
        foreach (var road in all)
        {
            road.Exits = [.. byStart[road.End].Where(exit => exit.Street != road.Street)];
        }

        return all;
    }

    public override string ToString() => $"{Street} {(IsForward ? "forward" : "back")}";

    private Lane LaneAt(float fromMiddle)
    {
        var roadway = Street.Roadway;
        var side = IsForward ? fromMiddle : -fromMiddle;
        var (from, to) = Street.IsAlongX
            ? (new Vector3(roadway.MinX, 0f, roadway.Center.Y - side), new Vector3(roadway.MaxX, 0f, roadway.Center.Y - side))
            : (new Vector3(roadway.Center.X + side, 0f, roadway.MinZ), new Vector3(roadway.Center.X + side, 0f, roadway.MaxZ));
        return IsForward ? new Lane(from, to) : new Lane(to, from);
    }
}
