namespace Skyline.Services.Reporting;

/// <summary>Stands in where there is no crash reporter: crashes are in the log, and nothing leaves this computer.</summary>
public sealed class LocalCrashReporter : ICrashReporter
{
    public string UserId { get; private set; } = "";

    public void SetUser(string id, string email, string name) => UserId = id;
}
