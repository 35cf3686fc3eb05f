using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>A strip of cloth on a chain of spring bones, between two offsets from the bone that it hangs on.</summary>
internal sealed record Streamer(HumanBone Root, Vector3 From, Vector3 To)
{
    /// <summary>The last bone only marks the end.</summary>
    public const int BoneCount = 6;

    /// <param name="bare">The skeleton without streamers.</param>
    /// <param name="index">How many streamers come before this one.</param>
    public IEnumerable<Bone> Bones(Skeleton bare, int index) => Enumerable.Range(0, BoneCount).Select(i => new Bone(
        $"Streamer{index}.{i}",
        i == 0 ? (int)Root : bare.Count + index * BoneCount + i - 1,
        bare[Root] + Vector3.Lerp(From, To, i / (BoneCount - 1f)) * (bare.Proportions.Height / 1.8f)));
}
