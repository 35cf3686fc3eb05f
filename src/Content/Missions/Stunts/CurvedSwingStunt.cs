using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Phases;

namespace Skyline.Content.Missions.Stunts;

/// <summary>A swing whose way bends while he hangs on the strand.</summary>
/// <param name="Bend">By so many degrees to the right.</param>
public sealed record CurvedSwingStunt(
    int Variant, SpawnPointId Place, Vector3 Start, float Heading, float Depth, float Length, Vector3 Anchor, float Bend)
    : SwingStunt(Variant, Place, Start, Heading, Depth, Length, Anchor)
{
    protected override (Vector3 Travel, float Heading) OnStrand(float down, float ahead)
    {
        // The chord of an even bend has turned half as far as its end.
        var heading = Bend * (ahead - StrandAhead) / (1f - StrandAhead);
        var chord = Vector3.Transform(Along(0f, ahead - StrandAhead), Maths.Euler(0f, heading * 0.5f, 0f));
        return (Along(down, StrandAhead) + chord, heading);
    }
}
