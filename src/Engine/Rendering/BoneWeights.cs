namespace Skyline.Engine.Rendering;

/// <summary>Up to four bones that influence a vertex of a skinned mesh; the weights sum to 1.</summary>
public readonly record struct BoneWeights(
    byte Bone0, float Weight0, byte Bone1 = 0, float Weight1 = 0f, byte Bone2 = 0, float Weight2 = 0f, byte Bone3 = 0, float Weight3 = 0f);
