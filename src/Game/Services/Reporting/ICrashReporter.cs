namespace Skyline.Services.Reporting;

/// <summary>The platform's crash reporting service.</summary>
public interface ICrashReporter
{
    string UserId { get; }

    void SetUser(string id, string email, string name);
}
