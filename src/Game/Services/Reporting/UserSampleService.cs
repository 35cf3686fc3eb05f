using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Services.Reporting;

/// <summary>Assigns the installation a random sample group once and persists it.</summary>
public sealed class UserSampleService(Preferences preferences) : IUserSampleProvider, IUserSampleCheatSetter
{
    private const int SampleCount = 4;
    private const string SampleKey = "Sample";

    public UserSampleId Get()
    {
        if (preferences.GetInt(SampleKey, -1) == -1)
        {
            // Not the game's seeded generator: analytics must not affect a deterministic replay.
            preferences.Set(SampleKey, Random.Shared.Next(1, SampleCount + 1));
        }

        return new UserSampleId(preferences.GetInt(SampleKey));
    }

    public void Set(UserSampleId userSampleId) => preferences.Set(SampleKey, (int)userSampleId);
}
