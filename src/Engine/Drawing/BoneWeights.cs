namespace Skyline.Engine.Drawing;

/// <summary>The up to four bones that carry one point of a skinned mesh; the weights sum up to 1.</summary>
public readonly record struct BoneWeights(
    byte Bone0, float Weight0, byte Bone1 = 0, float Weight1 = 0f, byte Bone2 = 0, float Weight2 = 0f, byte Bone3 = 0, float Weight3 = 0f);
