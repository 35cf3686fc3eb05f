using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Content.Missions.Shared;

/// <summary>The phrases that name who is heard on the radio.</summary>
public static class Speakers
{
    public const string Dispatcher = "speaker.Ombry";

    public static string Of(UnitId person) => $"speaker.{person}";
}
