using System.Numerics;
using Skyline.Engine.Audio;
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

    [Fact]
    public void A_long_clip_is_composed_once_and_then_plays_from_its_file_round_and_round()
    {
        AssetCache Cache() => new(new DataFolder(_directory.FullName), typeof(Mesh).Assembly);
        SoundClip Clip() => new("Theme", 2, [() => Compose(0f, 0.5f), () => Compose(1f, -2f)], Cache());
        float[] Compose(params float[] part)
        {
            _createCount++;
            return part;
        }

        Assert.Equal([0, 16384, 32767, -32767], Clip().ToArray());
        var clip = Clip();
        var samples = new short[7];
        Assert.Equal((1, 2), (clip.Read(2, samples), _createCount));
        Assert.Equal([32767, -32767, 0, 16384, 32767, -32767, 0], samples);
        Assert.Equal(2f / SoundClip.SampleRate, clip.Length);

        // Damaged while it plays, that part of the music falls silent; the next start makes it anew.
        var file = Path.Combine(_directory.FullName, "Theme.made");
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^1]);
        Assert.Equal([0, 0, 32767, -32767], clip.ToArray());
        Assert.Equal([0, 16384, 32767, -32767], Clip().ToArray());
        Assert.Equal(3, _createCount);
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
