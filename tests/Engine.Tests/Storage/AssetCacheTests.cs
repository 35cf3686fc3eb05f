using System.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Storage;

namespace Skyline.Engine.Tests.Storage;

public sealed class AssetCacheTests : IDisposable
{
    private readonly DirectoryInfo _directory = Directory.CreateTempSubdirectory("skyline-made");
    private int _createCount;

    public void Dispose() => _directory.Delete(recursive: true);

    [Fact]
    public void Meshes_are_generated_once_per_build_and_again_when_their_file_is_corrupt()
    {
        var first = Get(typeof(Mesh));
        var kept = Get(typeof(Mesh));
        Assert.Equal(1, _createCount);
        Assert.Equal((first.Name, first.Bounds), (kept.Name, kept.Bounds));
        Assert.Equal(first.Positions, kept.Positions);
        Assert.Equal(first.Indices, kept.Indices);
        Assert.Equal(first.Weights!, kept.Weights!);
        Assert.Null(kept.Colors);

        Get(typeof(AssetCacheTests));
        Assert.Equal(2, _createCount);

        var file = _directory.GetFiles().Single();
        File.WriteAllBytes(file.FullName, File.ReadAllBytes(file.FullName)[..^7]);
        Get(typeof(AssetCacheTests));
        Assert.Equal(3, _createCount);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(4096)]
    public void Truncated_pixels_are_generated_again(int length)
    {
        var cache = new AssetCache(new DataFolder(_directory.FullName), typeof(Mesh).Assembly);
        byte[] Pixels() => cache.GetOrCreate("Texture", () => new byte[10_000], pixels => pixels, kept => kept.ToArray());
        Pixels();
        var file = _directory.GetFiles().Single().FullName;
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..length]);

        Assert.Equal(10_000, Pixels().Length);
    }

    private Mesh Get(Type maker) =>
        new AssetCache(new DataFolder(_directory.FullName), maker.Assembly).GetOrCreate(
            "Thing", Make, MeshSerializer.Write, MeshSerializer.Read)[0];

    private Mesh[] Make()
    {
        _createCount++;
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
