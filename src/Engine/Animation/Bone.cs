using System.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>
/// A joint of a skeleton: its name, its parent's index (-1 for the hips) and where it lies in the resting body.
/// At rest no bone is turned, whatever way its limb points.
/// </summary>
public readonly record struct Bone(string Name, int Parent, Vector3 Rest);
