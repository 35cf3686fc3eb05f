using System.Runtime.InteropServices;

namespace Skyline.Storage;

/// <summary>Reads the user's language and country from the operating system.</summary>
public sealed class SystemLocale : IDeviceLocale
{
    private const int LongestName = 85;

    /// <summary>Reads a name such as "de-AT" or "de_AT.UTF-8".</summary>
    public SystemLocale(string name)
    {
        var parts = name.Split('.', '@')[0].Split('-', '_');
        if (parts[0] is "C" or "POSIX")
        {
            return;
        }

        Language = parts[0].ToLowerInvariant();
        Country = Array.Find(parts[1..], static part => part.Length == 2)?.ToUpperInvariant();
    }

    public string? Country { get; }

    public string? Language { get; }

    /// <summary>The locale that the user has chosen for this computer.</summary>
    public static SystemLocale OfUser() => new(OperatingSystem.IsWindows() ? WindowsName() : EnvironmentName());

    private static string EnvironmentName()
    {
        string[] variables = ["LC_ALL", "LC_MESSAGES", "LANG"];
        return variables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(static value => !string.IsNullOrEmpty(value)) ?? "";
    }

    // The program runs with invariant globalization, so the runtime can't report the user's culture.
    private static string WindowsName()
    {
        var name = new char[LongestName];
        var length = GetUserDefaultLocaleName(name, name.Length);
        return new string(name, 0, Math.Max(0, length - 1));
    }

    [DllImport("kernel32.dll", CharSet = CharSet.Unicode, ExactSpelling = true)]
    private static extern int GetUserDefaultLocaleName([Out] char[] name, int length);
}
