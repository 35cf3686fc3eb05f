using Skyline.Engine.Core.Injection;
using Skyline.Engine.Storage;

namespace Skyline.Services.Sessions;

/// <inheritdoc cref="ILaunchCounter"/>
public sealed class LaunchCounter(Preferences preferences) : ILaunchCounter, IInitialize
{
    private const string SessionCountKey = "SessionCount";

    public long SessionCount => preferences.GetInt(SessionCountKey);

    public bool IsFirstRun => SessionCount == 1;

    public void Initialize() => preferences.Set(SessionCountKey, preferences.GetInt(SessionCountKey) + 1);
}
