/*
 * Checks the occlusion culler against a brute-force ray test in a random town. The culler must
 * hide a minimum share of small boxes, and for each hidden box, sample points must be blocked from
 * the eye by a house.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Tests.Rendering;

public sealed class OcclusionCullerTests
{
    /// <summary>
    /// Large enough to hold the whole town, so that boxes are hidden by houses alone and not by the
    /// view.
    /// </summary>
    private static readonly Frustum AllAround = new(Matrix4x4.CreateOrthographicLeftHanded(9000f, 9000f, -4500f, 4500f));

    /// <summary>
    /// The first two eyes are in the streets, which are 20 wide. The third is at height 90, above
    /// the roofs, which end below 80, so less is hidden from it.
    /// </summary>
    [Theory]
    [InlineData(0f, 2f, 0f, 0.8f)]
    [InlineData(10f, 30f, -7f, 0.7f)]
    [InlineData(-30f, 90f, 30f, 0.3f)]
    public void Culls_much_of_a_town_but_never_what_a_ray_reaches(float x, float y, float z, float leastShare)
    {
        // The fixed seed repeats the same town and boxes in each run. ToArray below matters too: a
        // second enumeration would draw new numbers.
        var (random, eye) = (new Random(1), new Vector3(x, y, z));
        var houses = Enumerable.Range(0, 144).Select(i => new Vector3(i % 12 * 60f - 350f, 0f, i / 12 * 60f - 350f))
            .Select(foot => new Bounds(foot, foot + new Vector3(40f, 15f + random.NextSingle() * 65f, 40f))).ToArray();
        var occlusion = new OcclusionCuller();
        occlusion.Update(eye, AllAround, houses);

        var hidden = Enumerable.Range(0, 4000).Select(_ => Anywhere(new Bounds(new(-400f, 0f, -400f), new(400f, 40f, 400f))))
            .Select(min => new Bounds(min, min + new Vector3(random.NextSingle() * 12f))).Where(box => occlusion.IsOccluded(box)).ToArray();

        Assert.InRange(hidden.Length / 4000f, leastShare, 1f);
        Assert.DoesNotContain(hidden, box => Enumerable.Range(0, 8).Select(corner => CornerOf(box, corner)).Append(Anywhere(box))
            .Any(point => !houses.Any(house => Crosses(eye, point, house))));

        Vector3 Anywhere(Bounds box) => box.Min + box.Size * new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle());
    }

    /// <summary>
    /// The three bits of the number choose the sides: corner 5, binary 101, has the greatest x and
    /// z and the least y.
    /// </summary>
    private static Vector3 CornerOf(Bounds box, int corner) => box.Min + box.Size * new Vector3(corner & 1, corner >> 1 & 1, corner >> 2);

    private static bool Crosses(Vector3 from, Vector3 to, Bounds box)
    {
        // Fractions of the way at which the line passes the box's planes: from x 0 to 10, a box
        // from 2 to 4 gives 0.2 and 0.4. The line crosses if its last entry is no later than its
        // first exit; the added 0 and 1 limit it to the stretch between both points.
        var (a, b) = ((box.Min - from) / (to - from), (box.Max - from) / (to - from));
        var (enters, leaves) = (Vector3.Min(a, b), Vector3.Max(a, b));
        return new[] { enters.X, enters.Y, enters.Z, 0f }.Max() <= new[] { leaves.X, leaves.Y, leaves.Z, 1f }.Min();
    }
}
