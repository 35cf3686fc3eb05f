using Skyline.Content.Missions.Campaign;

namespace Skyline.Play.Tests.Endurance;

/// <summary>How long the endurance tests run: briefly by default, and longer by environment variables before a release.</summary>
internal static class Effort
{
    /// <summary>Minutes of game time for which each wild player plays.</summary>
    public static int Minutes => Read("SKYLINE_MINUTES", 4);

    /// <summary>How often the game is killed and started again.</summary>
    public static int Kills => Read("SKYLINE_KILLS", 4);

    /// <summary>Seeds what the scripted player does at random.</summary>
    public static int Seed => Read("SKYLINE_SEED", 1);

    /// <summary>The campaign level at which the playthrough starts, to look into a late mission.</summary>
    public static int FirstLevel => Read("SKYLINE_FIRST_LEVEL", 1);

    /// <summary>The last campaign level that the playthrough plays: by default the first one after the ending.</summary>
    public static int LastLevel => Read("SKYLINE_LAST_LEVEL", CampaignRoster.LevelOf("SignHere") + 1);

    /// <summary>Whether the playthrough watches the bulletins that lend a hero or a skill.</summary>
    public static bool AcceptsTrials => Read("SKYLINE_TRIALS", 0) != 0;

    private static int Read(string name, int fallback) =>
        int.TryParse(Environment.GetEnvironmentVariable(name), out var value) ? value : fallback;
}
