using System.Numerics;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Bodies;

/// <summary>One body part at one level of detail. The shade is how much light its surroundings take from a point, 0..1.</summary>
internal sealed record PartMesh(Vector3[] Positions, Vector3[] Normals, BoneWeights[] Weights, float[] Shades, int[] Triangles);
