using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A straight piece of street between two crossings; it runs toward greater x or greater z.</summary>
public sealed record StreetSection(int Number, Crossing From, Crossing To, StreetProfile Profile, bool IsBridge)
{
    public bool IsAlongX => From.Position.Y == To.Position.Y;

    /// <summary>From kerb to kerb, without the crossings.</summary>
    public Area Roadway
    {
        get
        {
            var half = Profile.RoadWidth * 0.5f;
            return IsAlongX
                ? new Area(From.Area.MaxX, From.Position.Y - half, To.Area.MinX, From.Position.Y + half)
                : new Area(From.Position.X - half, From.Area.MaxZ, From.Position.X + half, To.Area.MinZ);
        }
    }

    public Vector2 Direction => IsAlongX ? Vector2.UnitX : Vector2.UnitY;

    public float Length => IsAlongX ? Roadway.Width : Roadway.Depth;

    public override string ToString() => $"Street {Number}";
}
