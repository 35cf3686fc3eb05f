/*
 * Gathers charts into shared vertex and index lists, then copies them into one mesh. Add appends a
 * chart as it stands or reflected in the x = 0 plane, and Build takes a snapshot of what has been
 * added so far. The four vertex lists run in parallel: one index means the same vertex in all of
 * them.
 */
using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Meshing;

/// <summary>Merges UV charts into one mesh.</summary>
internal sealed class BodyMeshBuilder
{
    private readonly List<Vector3> _positions = [];
    private readonly List<Vector3> _normals = [];
    private readonly List<Vector2> _uvs = [];
    private readonly List<BoneWeights> _weights = [];
    private readonly List<ushort> _indices = [];

    public void Add(UvChart chart, Vector2[] coordinates, bool isMirrored)
    {
        // Chart triangles count from zero, so they are shifted by the vertices already present;
        // read this before adding any.
        var first = _positions.Count;
        var flip = isMirrored ? new Vector3(-1f, 1f, 1f) : Vector3.One;
        for (var i = 0; i < chart.Sources.Length; i++)
        {
            var source = chart.Sources[i];
            _positions.Add(chart.Mesh.Positions[source] * flip);
            _normals.Add(chart.Normals[i] * flip);
            _weights.Add(isMirrored ? Mirrored(chart.Mesh.Weights[source]) : chart.Mesh.Weights[source]);
        }

        // Needs one entry per chart source, or later charts get the wrong UVs.
        _uvs.AddRange(coordinates);
        for (var i = 0; i < chart.Triangles.Length; i++)
        {
            // Mirroring flips the winding order.
            var corner = isMirrored ? i / 3 * 3 + 2 - i % 3 : i;
            _indices.Add((ushort)(first + chart.Triangles[corner]));
        }
    }

    public Mesh Build(string name, bool isRigid) => new(name, [.. _positions], [.. _normals], [.. _indices])
    {
        TextureCoordinates = [.. _uvs],
        Weights = isRigid ? null : [.. _weights],
    };

    private static BoneWeights Mirrored(BoneWeights w) => w with
    {
        Bone0 = Mirrored(w.Bone0),
        Bone1 = Mirrored(w.Bone1),
        Bone2 = Mirrored(w.Bone2),
        Bone3 = Mirrored(w.Bone3),
    };

    private static byte Mirrored(byte bone) => (byte)((HumanBone)bone).Mirrored();
}
