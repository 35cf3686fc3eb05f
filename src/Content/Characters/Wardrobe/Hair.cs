using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>Volumes for hair, beards and simple hats, in head space.</summary>
internal sealed class Hair(BoneSpace head)
{
    /// <summary>Covers the skull down to the nape and leaves the face and the ears free.</summary>
    public IEnumerable<SdfVolume> Cap(float thickness, float hairline = 0.150f, float nape = 0.030f) =>
    [
        head.Ellipsoid(new(0f, 0.110f, -0.008f), new Vector3(0.081f, 0.092f, 0.095f) + new Vector3(thickness)),
        head.Ellipsoid(new(0f, hairline - 0.092f, 0.094f), new(0.082f, 0.092f, 0.072f)).Carving(),
        head.Ellipsoid(new(0.090f, 0.050f, 0.012f), new(0.034f, 0.050f, 0.034f)).Carving().BothSides(),
        head.Above(nape),
    ];

    /// <summary>A lock that is widest at its bend and ends in a point.</summary>
    public IEnumerable<SdfVolume> Lock(Vector3 root, Vector3 bend, Vector3 tip, float radius) =>
        [head.Capsule(root, bend, radius * 0.8f, radius), head.Capsule(bend, tip, radius, 0.005f)];

    /// <summary>The crown of a hat, cut off at the brow and tilted back.</summary>
    public IEnumerable<SdfVolume> Dome(float thickness, float brow = 0.128f) =>
    [
        head.Ellipsoid(new(0f, 0.118f, -0.008f), new Vector3(0.082f, 0.090f, 0.096f) + new Vector3(thickness)),
        head.Above(brow - 0.018f, -11f),
    ];

    /// <summary>A crest of spikes from the brow to the nape.</summary>
    public IEnumerable<SdfVolume> Mohawk(float length) => Enumerable.Range(0, 5).Select(i =>
    {
        var (center, direction) =
            (new Vector3(0f, 0.108f, -0.008f), new Vector3(0f, MathF.Cos(i * 0.5f - 0.6f), -MathF.Sin(i * 0.5f - 0.6f)));
        return head.Capsule(center + direction * 0.08f, center + direction * (0.09f + length), 0.032f, 0.008f);
    });

    /// <summary>A hood that reaches the shoulders, with the face cut free.</summary>
    public IEnumerable<SdfVolume> Hood(Color color, Color lining) =>
    [
        head.Ellipsoid(new(0f, 0.100f, -0.016f), new(0.106f, 0.122f, 0.120f)).Colored(color),
        head.Cone(new(0f, 0.06f, -0.02f), new(0f, -0.075f, -0.02f), 0.092f, 0.096f).SkinnedTo(HumanBone.Neck).Smooth(0.02f).Colored(color),
        head.Ellipsoid(new(0f, 0.066f, 0.090f), new(0.080f, 0.104f, 0.100f)).Carving().Colored(lining),
    ];

    /// <summary>A moustache whose tips end at the given point.</summary>
    public IEnumerable<SdfVolume> Moustache(float radius, Vector3 tip) =>
        Lock(new(0.006f, 0.038f, 0.088f), new(0.028f, 0.033f, 0.084f), tip, radius).Select(volume => volume.BothSides());

    /// <summary>A full beard that leaves the mouth free.</summary>
    public IEnumerable<SdfVolume> Beard(float fullness) =>
    [
        head.Ellipsoid(new(0f, 0.012f - fullness, 0.030f), new Vector3(0.076f, 0.052f, 0.062f) + new Vector3(fullness)),
        head.Capsule(new(0.074f, 0.080f, 0.020f), new(0.062f, 0.020f, 0.026f), 0.010f, 0.018f + fullness).BothSides().Smooth(0.02f),
        head.Ellipsoid(new(0f, 0.040f, 0.095f), new(0.044f, 0.040f, 0.050f)).Carving(),
    ];

    /// <summary>A scarf over mouth and nose that ends in a point on the chest.</summary>
    public IEnumerable<SdfVolume> Bandana() =>
    [
        head.Ellipsoid(new(0f, 0.028f, 0.016f), new(0.084f, 0.064f, 0.094f)),
        head.Capsule(new(0f, 0.045f, 0.074f), new(0f, -0.070f, 0.080f), 0.036f, 0.010f).Smooth(0.03f),
        head.Below(0.056f, -7f),
    ];
}
