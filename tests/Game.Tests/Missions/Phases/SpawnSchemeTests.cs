using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Phases.Spawning;
using Skyline.TestSupport;

namespace Skyline.Tests.Missions.Phases;

public sealed class SpawnSchemeTests : GameTest
{
    [Fact]
    public void A_partly_filled_ring_spreads_its_units_evenly_facing_the_centre() => Assert.Equal(
        "0,1@180 0,-1@0 0,2@180 2,0@270 0,-2@0 -2,0@90",
        Slots(new CircleSpawnScheme { Circles = [new(1f, 2), new(2f, 6)] }, 6, heading: 90f));

    [Theory]
    [InlineData(60f, 12, "0,0@90 2,0@270 1.7,1@240 0,0@90")]
    [InlineData(90f, 6, "0,0@90 2,0@270 1,1.7@210 0,0@90")]
    [InlineData(30f, 6, "0,0@90 0,0@90 0,0@90 0,0@90")]
    public void A_crowd_fills_the_slots_of_its_sector_from_the_middle(float sector, int fullRing, string expected) =>
        Assert.Equal(expected, Slots(new CrowdSpawnScheme { Circles = [new(2f, fullRing)], SectorAngle = sector }, 4, heading: 90f));

    [Theory]
    [InlineData(5, true, "0,0@90 3,-0.5@270 3,0.5@270 3,-1.5@270 3,1.5@270")]
    [InlineData(4, true, "0,0@90 3,0@270 3,1@270 3,-1@270")]
    [InlineData(6, false, "0,0@90 3,0@270 3,1@270 3,-1@270 3,2@270 5,0@270")]
    public void Rows_fill_from_the_middle_and_even_ones_can_be_centred(int count, bool centerLines, string expected)
    {
        var scheme = new LineSpawnScheme
        {
            Lines = [new(1f, 4), new(1f, 4)], EnemyLineDistance = 3f, DistanceBetweenLines = 2f, CenterLines = centerLines,
        };
        Assert.Equal(expected, Slots(scheme, count, heading: 90f));
    }

    /// <summary>Each unit as x,z@heading.</summary>
    private static string Slots(ISpawnScheme scheme, int count, float heading) => string.Join(' ', Enumerable.Range(0, count).Select(i =>
    {
        var (position, rotation) = scheme.GetSpawnPosition(Vector3.Zero, Maths.Euler(0f, heading, 0f), i, count, addRandomOffset: false);
        var facing = MathF.Round(Maths.Heading(Vector3.Transform(Maths.Forward, rotation))) % 360f;
        return FormattableString.Invariant($"{MathF.Round(position.X, 1) + 0f},{MathF.Round(position.Z, 1) + 0f}@{facing}");
    }));
}
