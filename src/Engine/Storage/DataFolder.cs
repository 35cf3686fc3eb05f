namespace Skyline.Engine.Storage;

/// <summary>A folder that the game keeps its data in; made when the first file is written. It decides every path.</summary>
public sealed class DataFolder(string path)
{
    private const string Unfinished = ".new";
    private const string Damaged = ".damaged";

    public string Path { get; } = System.IO.Path.GetFullPath(path);

    /// <summary>The game's folder among the user's application data, wherever the operating system keeps them.</summary>
    public static DataFolder OfUser(string game)
    {
        var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return new DataFolder(System.IO.Path.Combine(data, game));
    }

    public DataFolder Below(string name) => new(PathOf(name));

    /// <summary>Where a file of this folder lies; refuses a name that leads out of it.</summary>
    public string PathOf(string fileName)
    {
        if (fileName is "" or "." or ".." || fileName.AsSpan().ContainsAny('/', '\\', '\0') || System.IO.Path.IsPathRooted(fileName))
        {
            throw new ArgumentException($"'{fileName}' is no name of a file in '{Path}'.", nameof(fileName));
        }

        return System.IO.Path.Combine(Path, fileName);
    }

    public bool Has(string fileName) => File.Exists(PathOf(fileName));

    /// <summary>The names of all files with an extension such as ".txt", in alphabetical order.</summary>
    public IReadOnlyList<string> List(string extension)
    {
        if (!Directory.Exists(Path))
        {
            return [];
        }

        return [.. Directory.EnumerateFiles(Path)
            .Select(static file => System.IO.Path.GetFileName(file))
            .Where(name => name.EndsWith(extension, StringComparison.OrdinalIgnoreCase))
            .Order(StringComparer.Ordinal)];
    }

    public string ReadText(string fileName) => File.ReadAllText(PathOf(fileName));

    public byte[] ReadBytes(string fileName) => File.ReadAllBytes(PathOf(fileName));

    /// <summary>Writes a whole file; whatever interrupts it, the old content or the new one is there, never a part.</summary>
    public void Write(string fileName, string text) => Write(fileName, System.Text.Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="Write(string, string)"/>
    public void Write(string fileName, ReadOnlySpan<byte> content)
    {
        WriteUnfinished(fileName, content);
        File.Move(PathOf(fileName + Unfinished), PathOf(fileName), overwrite: true);
    }

    /// <summary>Writes a whole file like <see cref="Write(string, string)"/> and keeps what it held before under another name.</summary>
    public void Write(string fileName, ReadOnlySpan<byte> content, string formerName)
    {
        WriteUnfinished(fileName, content);
        Rename(fileName, formerName);
        File.Move(PathOf(fileName + Unfinished), PathOf(fileName), overwrite: true);
    }

    /// <summary>Gives a file another name, in place of any file that had it; does nothing if there is none.</summary>
    public void Rename(string fileName, string newName)
    {
        if (Has(fileName))
        {
            File.Move(PathOf(fileName), PathOf(newName), overwrite: true);
        }
    }

    /// <summary>Why no file can be written here; null if one can.</summary>
    public Exception? FindWriteFailure()
    {
        try
        {
            Directory.CreateDirectory(Path);
            using var trial = File.Create(PathOf(System.IO.Path.GetRandomFileName()), bufferSize: 0, FileOptions.DeleteOnClose);
            trial.WriteByte(0);
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return new IOException($"Nothing can be written into '{Path}': {error.Message}", error);
        }
    }

    /// <summary>Moves a damaged file out of the way, never onto one that was set aside before.</summary>
    public void SetAside(string fileName)
    {
        var name = fileName + Damaged;
        for (var number = 2; Has(name); number++)
        {
            name = $"{fileName}{Damaged}{number}";
        }

        Rename(fileName, name);
    }

    private void WriteUnfinished(string fileName, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None };
        if (!OperatingSystem.IsWindows())
        {
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }

        using var file = new FileStream(PathOf(fileName + Unfinished), options);
        file.Write(content);
        file.Flush(flushToDisk: true);
    }
}
