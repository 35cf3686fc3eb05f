namespace Skyline.Services.Reporting;

/// <summary>The platform's service that tells the makers of crashes.</summary>
public interface ICrashReporter
{
    string UserId { get; }

    void SetUser(string id, string email, string name);
}
