using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Storage;

namespace Skyline.Engine.Tests.Storage;

public sealed class MadeFilesTests : IDisposable
{
    private readonly DirectoryInfo _place = Directory.CreateTempSubdirectory("skyline-made");
    private int _made;

    public void Dispose() => _place.Delete(recursive: true);

    [Fact]
    public void Meshes_are_made_once_for_a_build_and_anew_when_their_file_is_spoilt()
    {
        var first = Get(typeof(Mesh));
        var kept = Get(typeof(Mesh));
        Assert.Equal(1, _made);
        Assert.Equal((first.Name, first.Bounds), (kept.Name, kept.Bounds));
        Assert.Equal(first.Positions, kept.Positions);
        Assert.Equal(first.Indices, kept.Indices);
        Assert.Equal(first.Weights!, kept.Weights!);
        Assert.Null(kept.Colors);

        Get(typeof(MadeFilesTests));
        Assert.Equal(2, _made);

        var file = _place.GetFiles().Single();
        File.WriteAllBytes(file.FullName, File.ReadAllBytes(file.FullName)[..^7]);
        Get(typeof(MadeFilesTests));
        Assert.Equal(3, _made);
    }

    private Mesh Get(Type maker) =>
        new MadeFiles(new DataFolder(_place.FullName), maker.Assembly).Get("Thing", Make, MeshBytes.Write, MeshBytes.Read)[0];

    private Mesh[] Make()
    {
        _made++;
        var plain = MeshBuilder.UnitBox();
        return
        [
            new Mesh("Box", plain.Positions, plain.Normals, plain.Indices)
            {
                Weights = [.. plain.Positions.Select(static (_, i) => new BoneWeights((byte)i, 0.25f, 1, 0.75f))],
                TextureCoordinates = [.. plain.Positions.Select(static p => new Vector2(p.X, p.Y))],
            },
        ];
    }
}
