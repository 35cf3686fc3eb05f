using System.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>A joint: name, parent index (-1 for the hips) and rest position in model space. All rest rotations are identity.</summary>
public readonly record struct Bone(string Name, int Parent, Vector3 Rest);
