using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Where streets meet.</summary>
public sealed class Crossing(int number, Area area)
{
    private readonly List<StreetSection> _arms = [];

    public int Number { get; } = number;

    /// <summary>The part of the roadway that belongs to no single street.</summary>
    public Area Area { get; } = area;

    public Vector2 Position => Area.Center;

    public IReadOnlyList<StreetSection> Arms => _arms;

    /// <summary>A simple bend needs no traffic lights.</summary>
    public bool HasTrafficLights => _arms.Count > 2;

    internal void Add(StreetSection arm) => _arms.Add(arm);

    public override string ToString() => $"Crossing {Number}";
}
