namespace Skyline.Engine.Storage;

/// <summary>A folder for the game's data files, created on the first write. All paths go through it.</summary>
public sealed class DataFolder(string path)
{
    private const string Unfinished = ".new";
    private const string Damaged = ".damaged";
    private const string LockFile = "running.lock";

    public string Path { get; } = System.IO.Path.GetFullPath(path);

    /// <summary>The game's folder in the user's application data directory.</summary>
    public static DataFolder ForCurrentUser(string game)
    {
        var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return new DataFolder(System.IO.Path.Combine(data, game));
    }

    public DataFolder Subfolder(string name) => new(PathOf(name));

    /// <summary>The full path of a file in this folder; rejects names that escape it.</summary>
    public string PathOf(string fileName)
    {
        if (fileName is "" or "." or ".." || fileName.AsSpan().ContainsAny('/', '\\', '\0') || System.IO.Path.IsPathRooted(fileName))
        {
            throw new ArgumentException($"'{fileName}' is no name of a file in '{Path}'.", nameof(fileName));
        }

        return System.IO.Path.Combine(Path, fileName);
    }

    public bool Exists(string fileName) => File.Exists(PathOf(fileName));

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

    /// <summary>Writes a file atomically: after an interruption it holds either the old or the new content.</summary>
    public void Write(string fileName, string text) => Write(fileName, System.Text.Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="Write(string, string)"/>
    public void Write(string fileName, ReadOnlySpan<byte> content)
    {
        WriteUnfinished(fileName, content);
        File.Move(PathOf(fileName + Unfinished), PathOf(fileName), overwrite: true);
    }

    /// <summary>Like <see cref="Write(string, string)"/>, but keeps the previous content as a backup file.</summary>
    public void Write(string fileName, ReadOnlySpan<byte> content, string formerName)
    {
        WriteUnfinished(fileName, content);
        Rename(fileName, formerName);
        File.Move(PathOf(fileName + Unfinished), PathOf(fileName), overwrite: true);
    }

    /// <summary>Renames a file, overwriting the target; does nothing if the file doesn't exist.</summary>
    public void Rename(string fileName, string newName)
    {
        if (Exists(fileName))
        {
            File.Move(PathOf(fileName), PathOf(newName), overwrite: true);
        }
    }

    /// <summary>The error that a write would fail with, or null if the folder is writable.</summary>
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

    /// <summary>Claims the folder for this process, until the claim is disposed or the process ends.</summary>
    /// <returns>False if another process holds it. A folder that can't be written needs no claim.</returns>
    public bool TryClaim(out IDisposable? claim)
    {
        claim = null;
        if (FindWriteFailure() is not null)
        {
            return true;
        }

        try
        {
            claim = File.Open(PathOf(LockFile), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }

    /// <summary>Renames a corrupt file to an unused name, so that it can still be recovered.</summary>
    public void SetAside(string fileName)
    {
        var name = fileName + Damaged;
        for (var number = 2; Exists(name); number++)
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
