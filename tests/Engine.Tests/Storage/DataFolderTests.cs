using Skyline.Engine.Storage;

namespace Skyline.Engine.Tests.Storage;

public sealed class DataFolderTests : IDisposable
{
    private readonly DataFolder _folder = new(Path.Combine(Directory.CreateTempSubdirectory("data").FullName, "not made yet"));

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(_folder.Path)!, recursive: true);

    [Theory]
    [InlineData("")]
    [InlineData("..")]
    [InlineData("../outside.txt")]
    [InlineData("below/file.txt")]
    [InlineData("..\\outside.txt")]
    [InlineData("/etc/hosts")]
    public void A_name_never_leads_out_of_the_folder(string name) => Assert.Throws<ArgumentException>(() => _folder.PathOf(name));

    [Fact]
    public void Files_are_written_whole_and_listed_by_extension()
    {
        Assert.Empty(_folder.List(".txt"));
        _folder.Write("b.txt", "old");
        _folder.Write("b.txt", "new");
        _folder.Write("a.txt", "ä");
        _folder.Write("c.json", "{}");
        _folder.Subfolder("deeper").Write("d.txt", "");
        Assert.Equal(["a.txt", "b.txt"], _folder.List(".txt"));
        Assert.Equal("new", _folder.ReadText("b.txt"));
        Assert.Equal("ä", _folder.ReadText("a.txt"));
    }

    [Fact]
    public void A_file_is_never_away_while_a_new_one_takes_its_place()
    {
        _folder.Write("a.txt", "0");
        var writing = Task.Run(() =>
        {
            for (var number = 1; number <= 200; number++)
            {
                _folder.Write("a.txt", System.Text.Encoding.UTF8.GetBytes($"{number}"), "a.former.txt");
            }
        });

        while (!writing.IsCompleted)
        {
            Assert.True(_folder.Exists("a.txt"));
        }

        Assert.Equal(("200", "199"), (_folder.ReadText("a.txt"), _folder.ReadText("a.former.txt")));
    }

    [Fact]
    public void A_full_disk_leaves_the_old_file_and_no_half_of_a_new_one()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only Linux has a file that is always full.");
        _folder.Write("a.txt", "old");
        File.CreateSymbolicLink(_folder.PathOf("a.txt.new"), "/dev/full");

        Assert.Throws<IOException>(() => _folder.Write("a.txt", "new"));

        Assert.Equal("old", _folder.ReadText("a.txt"));
        Assert.Equal("a.txt", Path.GetFileName(Assert.Single(Directory.GetFileSystemEntries(_folder.Path))));
    }
}
