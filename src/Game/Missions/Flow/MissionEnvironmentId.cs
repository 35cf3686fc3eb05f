/*
 * Gives the text name of a mission environment its own type, created by constructor or explicit
 * cast.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Flow;

/// <summary>Names a mission environment.</summary>
public sealed class MissionEnvironmentId(string? text) : TextId<MissionEnvironmentId>(text)
{
    public static explicit operator MissionEnvironmentId(string? text) => new(text);
}
