using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>A folder for the game's data files, created on the first write. All paths go through it.</summary>
public sealed class DataFolder(string path)
{
    private const string Unfinished = ".new";
    private const string Damaged = ".damaged";
    private const string LockFile = "running.lock";

    /// <summary>In bytes: saved games need room more than caches and logs do.</summary>
    private const long LeastFreeSpace = 100_000_000;

    private const int Attempts = 10;
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(50);

    private FileStream? _claim;

    public string Path { get; } = System.IO.Path.GetFullPath(path);

    /// <summary>What to tell the player if the folder can't be claimed.</summary>
    public string ClaimedElsewhere => $"The game is already running with the saved game in '{Path}'.";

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

    /// <summary>Whether a file was refused that may well be whole: it belongs to another user, or another program holds it open.</summary>
    public static bool IsRefusal(Exception error) => error is UnauthorizedAccessException || IsHeldOpen(error);

    /// <summary>Whether something that isn't a saved game may take up room here. Windows can't measure that of a network folder.</summary>
    public bool HasRoomToSpare(int bytes)
    {
        Directory.CreateDirectory(Path);
        return Path.StartsWith(@"\\", StringComparison.Ordinal) || new DriveInfo(Path).AvailableFreeSpace >= LeastFreeSpace + bytes;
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

    public string ReadText(string fileName) => Retry(() => File.ReadAllText(PathOf(fileName)));

    public byte[] ReadBytes(string fileName) => Retry(() => File.ReadAllBytes(PathOf(fileName)));

    /// <summary>Writes a file atomically: after an interruption it holds either the old or the new content.</summary>
    public void Write(string fileName, string text) => Write(fileName, System.Text.Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="Write(string, string)"/>
    public void Write(string fileName, ReadOnlySpan<byte> content)
    {
        WriteUnfinished(fileName, content);
        Move(fileName + Unfinished, fileName);
    }

    /// <summary>Like <see cref="Write(string, string)"/>, but keeps the previous content as a backup file.</summary>
    public void Write(string fileName, ReadOnlySpan<byte> content, string formerName)
    {
        WriteUnfinished(fileName, content);
        if (!Exists(fileName))
        {
            Move(fileName + Unfinished, fileName);
            return;
        }

        Retry(() =>
        {
            // To rename the file away first would leave only its older content to a game that is killed in between.
            File.Replace(PathOf(fileName + Unfinished), PathOf(fileName), PathOf(formerName), ignoreMetadataErrors: true);
            return fileName;
        });
    }

    /// <summary>Adds to the end of a file, which is created if it doesn't exist.</summary>
    public void Append(string fileName, string text)
    {
        using var file = Open(fileName, FileMode.Append, FileShare.Read);
        file.Write(System.Text.Encoding.UTF8.GetBytes(text));
    }

    public void Delete(string fileName)
    {
        if (Exists(fileName))
        {
            File.Delete(PathOf(fileName));
        }
    }

    /// <summary>Renames a file, overwriting the target; does nothing if the file doesn't exist.</summary>
    public void Rename(string fileName, string newName)
    {
        if (Exists(fileName))
        {
            Move(fileName, newName);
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

    /// <summary>
    /// Claims the folder for this process, until it is released or the process ends. To be repeated for a folder that may have been away:
    /// the former claim then lies elsewhere.
    /// </summary>
    /// <returns>False if another process holds it. A folder that can't be locked needs no claim.</returns>
    public bool TryClaim()
    {
        Release();
        try
        {
            Directory.CreateDirectory(Path);
            _claim = OpenLock();
        }
        catch (Exception error) when (IsHeldOpen(error))
        {
            return false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            _claim = TryReplaceLock();
        }

        return true;
    }

    public void Release()
    {
        _claim?.Dispose();
        _claim = null;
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

    private static bool IsHeldOpen(Exception error) => OperatingSystem.IsWindows()
        ? (ushort)error.HResult is 32 or 33
        : error.HResult is 11 or 35;

    /// <summary>Virus scanners and backups hold a new file open for a moment, so what fails because of them is tried again.</summary>
    private static T Retry<T>(Func<T> action)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                return action();
            }
            catch (Exception error) when (attempt <= Attempts && (IsHeldOpen(error) || IsReplacementRefused(error)))
            {
                Thread.Sleep(Pause);
            }
        }

        // Windows reports one of these when the file to be replaced is open.
        static bool IsReplacementRefused(Exception error) =>
            OperatingSystem.IsWindows() && (error is UnauthorizedAccessException || (ushort)error.HResult is 1175);
    }

    /// <summary>The file has no content, so one that can't be opened is replaced. If that fails too, the game starts anyway.</summary>
    private FileStream? TryReplaceLock()
    {
        try
        {
            File.Delete(PathOf(LockFile));
            return OpenLock();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error("The data folder can't be locked", error);
            return null;
        }
    }

    private FileStream OpenLock() => File.Open(PathOf(LockFile), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);

    private void Move(string fileName, string newName) => Retry(() =>
    {
        File.Move(PathOf(fileName), PathOf(newName), overwrite: true);
        return newName;
    });

    private void WriteUnfinished(string fileName, ReadOnlySpan<byte> content)
    {
        var file = Open(fileName + Unfinished, FileMode.Create, FileShare.None);
        try
        {
            using (file)
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
        }
        catch (IOException)
        {
            // Half a file on a full disk would take the room that the next one needs.
            File.Delete(PathOf(fileName + Unfinished));
            throw;
        }
    }

    /// <summary>A new file can only be read by its user.</summary>
    private FileStream Open(string fileName, FileMode mode, FileShare share)
    {
        Directory.CreateDirectory(Path);
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Share = share };
        if (!OperatingSystem.IsWindows())
        {
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        }

        return Retry(() => new FileStream(PathOf(fileName), options));
    }
}
