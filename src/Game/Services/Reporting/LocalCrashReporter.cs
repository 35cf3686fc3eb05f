namespace Skyline.Services.Reporting;

/// <summary>Fallback crash reporter: crashes stay in the local log.</summary>
public sealed class LocalCrashReporter : ICrashReporter
{
    public string UserId { get; private set; } = "";

    public void SetUser(string id, string email, string name) => UserId = id;
}
